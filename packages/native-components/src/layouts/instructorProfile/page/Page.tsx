/*
 * Provides the scrolling frame around the profile's content. The outer view keeps the top inset
 * free, and the header is the first item inside the scroll view.
 */
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../../components/backButton";
import { Header } from "../../../components/header";
import { useTheme, useThemeStyles } from "../../../hooks/useTheme";
import { topPadding } from "../../../utilities/safeArea";
import { getThemeColor } from "../../../utilities/theme";
import { stylesheets } from "./Page.styles";

/** The frame of the page, whose way back scrolls away with the rest. */
export const Page = ({ children }: { children: ReactNode }) => {
  // The header takes a plain color and not a style, so the theme itself is needed in addition to
  // `themed`.
  const theme = useTheme();
  const themed = useThemeStyles(stylesheets);
  const insets = useSafeAreaInsets();
  // The top padding belongs to the outer view. Inside the scroll view it would scroll away, and
  // the content would move under the status bar.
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
