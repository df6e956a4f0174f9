import { StyleSheet } from "react-native";
import { isWeb } from "../../utilities/platform";

const HEIGHT_TO_WIDTH = 0.5625;
/**
 * The maximum width of the video. Without a limit, it would fill a computer's window or a tablet in
 * landscape.
 */
const MAX_WIDTH = isWeb ? 600 : 800;

/**
 * The column beside the player in a low window. The chat and the sections of the class page take turns there.
 */
export const sideColumnStyle = { flexBasis: 320, flexGrow: 0, flexShrink: 0 } as const;

export const styles = StyleSheet.create({
  columns: { flexDirection: "row" },
  filling: { backgroundColor: "#000000", flex: 1 },
  player: {
    alignSelf: "center",
    aspectRatio: 1 / HEIGHT_TO_WIDTH,
    // On phones, `aspectRatio` ignores `maxWidth`. So the height needs a limit of its own.
    maxHeight: MAX_WIDTH * HEIGHT_TO_WIDTH,
    maxWidth: MAX_WIDTH,
    width: "100%",
  },
});
