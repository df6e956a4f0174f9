/*
 * Draws gray boxes in the outline of the class page: the picture, the key information, a divider
 * and the sections below. It needs no data, and its back button lets the user leave before the
 * class has loaded. The column style comes from the page itself, so both have the same content
 * width.
 */
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../../components/backButton";
import { LoadingBox } from "../../../components/loadingBox";
import { useThemeStyles } from "../../../hooks/useTheme";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { topPadding } from "../../../utilities/safeArea";
import { stylesheets as pageStylesheets } from "../EventProfile.styles";
import { stylesheets } from "./Skeleton.styles";

const { main } = stylesheets;

/**
 * These names and those in `SECTIONS` are never displayed. They set how many placeholders are
 * drawn and serve as their React keys, so each list must stay free of duplicates.
 */
const PICTURE_BARS = ["first", "second", "third"];
const SECTIONS = ["description", "details", "people", "venue", "location"];

/** Stands in place of the page while it loads, in its shape. */
export const Skeleton = () => {
  const themed = useThemeStyles(stylesheets);
  // `useSafeAreaInsets` is called inside the JSX but is still a hook, so the back button must not
  // become conditional around it. The button returns to "Explore" if there is no earlier screen,
  // since no class is known yet to derive a route from.
  return (
    <ScrollView
      aria-busy
      aria-label="Loading"
      bounces={false}
      contentContainerStyle={pageStylesheets.main.column}
      showsVerticalScrollIndicator={false}
      style={themed("screen")}
    >
      <View style={themed("picture")}>
        {PICTURE_BARS.map((bar) => (
          <LoadingBox key={bar} style={main.pictureBar} />
        ))}
        <LoadingBox style={main.pictureTitle} />
        <BackButton
          backupRouteName="Explore"
          showOverlay
          style={[main.back, { top: topPadding({ insets: useSafeAreaInsets() }) + SCREEN_PADDING }]}
        />
      </View>
      <View style={main.row}>
        <LoadingBox style={main.block} />
        <View style={main.texts}>
          <LoadingBox style={main.title} />
          <LoadingBox style={main.title} />
        </View>
      </View>
      <View style={main.divider} />
      {SECTIONS.map((section) => (
        <View key={section} style={main.texts}>
          <LoadingBox style={main.title} />
          <LoadingBox style={main.text} />
        </View>
      ))}
    </ScrollView>
  );
};
