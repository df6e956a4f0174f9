import { StyleSheet } from "react-native";
import { isWeb } from "../../utilities/platform";

const HEIGHT_TO_WIDTH = 0.5625;
/** A computer's window is much wider than a video should be, and so is a tablet that lies on its side. */
const MAX_WIDTH = isWeb ? 600 : 800;

export const styles = StyleSheet.create({
  filling: { backgroundColor: "#000000", flex: 1 },
  player: {
    alignSelf: "center",
    aspectRatio: 1 / HEIGHT_TO_WIDTH,
    // Phones take the height from the whole width of the window, not from the greatest one.
    maxHeight: MAX_WIDTH * HEIGHT_TO_WIDTH,
    maxWidth: MAX_WIDTH,
    width: "100%",
  },
});
