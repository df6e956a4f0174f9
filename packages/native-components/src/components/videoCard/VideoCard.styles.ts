import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";

export const IMAGE_HEIGHT = 90;
export const IMAGE_WIDTH = 160;

/** The size of a card, and of its placeholder while the cards load. */
export const DIMENSIONS = { height: 157, photoHeight: IMAGE_HEIGHT, width: IMAGE_WIDTH };

const RING_WIDTH = 3;

export const styles = StyleSheet.create({
  card: { width: IMAGE_WIDTH },
  image: { borderRadius: 4, height: IMAGE_HEIGHT, overflow: "hidden", width: IMAGE_WIDTH },
  duration: {
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: 4,
    bottom: 6,
    left: 6,
    paddingHorizontal: 6,
    paddingVertical: 3,
    position: "absolute",
  },
  durationText: { color: colors.white[900], fontSize: 10 },
  instructor: {
    backgroundColor: colors.white[900],
    borderRadius: 20 + RING_WIDTH,
    bottom: 8,
    padding: RING_WIDTH,
    position: "absolute",
    right: 8,
  },
  name: { fontSize: 14, marginTop: 8 },
  line: { fontSize: 12, marginTop: 4, opacity: 0.8 },
  ground: { backgroundColor: colors.grey[300] },
});
