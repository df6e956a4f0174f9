import { SCREEN_PADDING } from "../../../../utilities/platform";
import { createStylesheets } from "../../../../utilities/theme";

const TILE = 60;

export const stylesheets = createStylesheets({
  template: {
    tile: { borderColor: "screens.activityDetails.moodBorder" },
    tileSelected: {
      backgroundColor: "screens.activityDetails.moodSelectedBackground",
      borderColor: "transparent",
    },
  },
  main: {
    emoji: { fontSize: 32, letterSpacing: 0, lineHeight: 40, textAlign: "center" },
    feeling: { fontSize: 14, marginTop: 12 },
    gymName: { fontSize: 18, marginBottom: 16 },
    loadingTiles: { height: TILE },
    tile: {
      alignItems: "center",
      borderRadius: 4,
      borderWidth: 1,
      height: TILE,
      justifyContent: "center",
      width: TILE,
    },
    tiles: { gap: 8, paddingHorizontal: SCREEN_PADDING },
  },
});
