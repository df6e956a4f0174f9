import type { PropsWithChildren, ReactNode } from "react";
import { ScrollView, type StyleProp, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../components/backButton";
import { Header } from "../../components/header";
import { useTheme, useThemeStyles } from "../../hooks/useTheme";
import { topPadding } from "../../utilities/safeArea";
import { createStylesheets, getThemeColor } from "../../utilities/theme";

type SectionProps = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

const stylesheets = createStylesheets({
  template: {
    content: { backgroundColor: "contentBackground" },
    page: { backgroundColor: "background" },
    section: { borderBottomColor: "sectionBorder", borderBottomWidth: "sectionBorderWidth" },
  },
  main: { page: { flex: 1 }, pageContent: { paddingBottom: 120 } },
});

/** A section of the page. It has the same border at the bottom as a `Rail`. */
export const Section = ({ children, style }: SectionProps) => {
  const themed = useThemeStyles(stylesheets);
  return <View style={themed("section", style)}>{children}</View>;
};

/** The frame of the page. Its header with the back button scrolls away with the content. */
export const Page = ({ children }: { children: ReactNode }) => {
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  return (
    <View style={themed("page", { paddingTop: topPadding({ insets }) })}>
      <ScrollView contentContainerStyle={stylesheets.main.pageContent} showsVerticalScrollIndicator={false}>
        <Header
          backgroundColor={getThemeColor({ key: "header", theme })}
          left={<BackButton backupRouteName="Explore" />}
        />
        <View style={themed("content")}>{children}</View>
      </ScrollView>
    </View>
  );
};
