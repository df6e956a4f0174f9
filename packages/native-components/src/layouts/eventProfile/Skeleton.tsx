/*
 * Draws grey boxes in place of the picture, the key information and five text sections while there
 * is no class to show. It borrows the column style of the real page, so the content has the same
 * maximum width and doesn't jump sideways when the page replaces it. The back button is real, so
 * the user can leave before loading ends.
 */
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { BackButton } from "../../components/backButton";
import { LoadingBox } from "../../components/loadingBox";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { topPadding } from "../../utilities/safeArea";
import { createStylesheets } from "../../utilities/theme";
import { stylesheets as pageStylesheets } from "./EventProfile.styles";

/**
 * The picture is a square as wide as the column. Its boxes are stacked from the bottom: the
 * title's margin of 88 and height of 16, then three bars of 12 with three gaps of 12, so the
 * highest bar starts 176 above the lower edge. A text section is 54 high: padding 20, bar 12, gap
 * 10, bar 12.
 */
const stylesheets = createStylesheets({
  template: {
    picture: { backgroundColor: "text0" },
    screen: { backgroundColor: "contentBackground" },
  },
  main: {
    back: { left: SCREEN_PADDING, position: "absolute" },
    block: { height: 74, marginRight: SCREEN_PADDING, width: 108 },
    divider: { backgroundColor: "rgba(0, 0, 0, 0.1)", height: 12 },
    picture: { alignItems: "center", aspectRatio: 1, gap: 12, justifyContent: "flex-end", width: "100%" },
    pictureBar: { height: 12, width: 100 },
    pictureTitle: { height: 16, marginBottom: 88, width: 200 },
    /** As high as `KeyInfo` is for most classes. */
    row: { alignItems: "center", flexDirection: "row", height: 216, padding: SCREEN_PADDING },
    screen: { flex: 1 },
    text: { height: 12, width: 260 },
    texts: { gap: 10, paddingHorizontal: SCREEN_PADDING, paddingTop: 20 },
    title: { height: 12, width: 106 },
  },
});

const { main } = stylesheets;

/**
 * The strings serve only as React keys. The length of each list sets how many placeholders are
 * drawn.
 */
const PICTURE_BARS = ["first", "second", "third"];
const SECTIONS = ["description", "details", "people", "venue", "location"];

/** A placeholder in the shape of the page, shown while the class loads. */
export const Skeleton = () => {
  // The insets hook is called inside the back button's style below. It has to run on every render,
  // so don't put that button behind a condition without moving the call up here.
  const themed = useThemeStyles(stylesheets);
  return (
    <ScrollView
      aria-busy
      aria-label="Loading"
      role="group"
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
