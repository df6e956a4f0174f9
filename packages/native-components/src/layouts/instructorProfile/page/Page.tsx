import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../../components/backButton";
import { Header } from "../../../components/header";
import { useTheme } from "../../../hooks/useTheme";
import { topPadding } from "../../../utilities/safeArea";
import { getThemeColor, getThemeStyles } from "../../../utilities/theme";
import { stylesheets } from "./Page.styles";

/** The frame of the page, whose way back scrolls away with the rest. */
export const Page = ({ children }: { children: ReactNode }) => {
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  return (
    <View
      style={getThemeStyles({
        styleKeys: "page",
        stylesheets,
        theme,
        custom: { paddingTop: topPadding({ insets }) },
      })}
    >
      <ScrollView contentContainerStyle={stylesheets.main.pageContent} showsVerticalScrollIndicator={false}>
        <Header
          backgroundColor={getThemeColor({ key: "header", theme })}
          left={<BackButton backupRouteName="Explore" />}
        />
        <View style={getThemeStyles({ styleKeys: "content", stylesheets, theme })}>{children}</View>
      </ScrollView>
    </View>
  );
};
