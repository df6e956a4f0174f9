import { StyleSheet } from "react-native";

/** These styles are the same in both themes, because the timer lies over a video. */
export const styles = StyleSheet.create({
  container: {
    alignItems: "center",
    alignSelf: "center",
    backgroundColor: "rgba(0, 0, 0, 0.5)",
    borderRadius: 18,
    flexDirection: "row",
    height: 36,
    paddingHorizontal: 14,
  },
  divider: { backgroundColor: "rgba(255, 255, 255, 0.5)", height: 18, marginHorizontal: 10, width: 1 },
  text: { color: "#FFFFFF", fontSize: 16, fontVariant: ["tabular-nums"] },
  viewers: { alignItems: "center", flexDirection: "row", gap: 6 },
});
