import { StyleSheet } from "react-native";
import { isWeb } from "../../utilities/platform";

const WIDTH_TO_HEIGHT = 0.5625;

export const styles = StyleSheet.create({
  filling: { flex: 1 },
  // A computer's window is much wider than a video should be, and so is a tablet that lies on its side.
  player: {
    alignSelf: "center",
    aspectRatio: 1 / WIDTH_TO_HEIGHT,
    maxWidth: isWeb ? 600 : 800,
    width: "100%",
  },
});
