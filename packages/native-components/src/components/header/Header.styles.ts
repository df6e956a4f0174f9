/*
 * Lays out the page header as two equal side sections, with the title positioned absolutely
 * between them.
 */
import { StyleSheet } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";

/** The space on each side of the title. */
export const GAP = 8;

/**
 * Header adds the title's `left` and `right` from the measured side widths. The spacer starts at
 * zero width and only grows into free space, so with sides of 40 and 100 it takes up to 60, and
 * less if the title is long. The sections are drawn after the title, and `box-none` lets touches
 * on their empty parts reach what lies beneath.
 */
export const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    justifyContent: "space-between",
    minHeight: 66,
    paddingHorizontal: SCREEN_PADDING,
    paddingVertical: 13,
    width: "100%",
  },
  title: {
    alignItems: "center",
    bottom: 0,
    flexDirection: "row",
    justifyContent: "center",
    position: "absolute",
    top: 6,
  },
  spacer: { flexBasis: 0, flexGrow: 1 },
  titleContent: { alignItems: "center", flexShrink: 1 },
  titleText: { fontSize: 18, textAlign: "center" },
  section: { alignItems: "flex-start", flex: 1, justifyContent: "center", pointerEvents: "box-none" },
  sectionContent: { maxWidth: "100%" },
  sectionRight: { alignItems: "flex-end" },
  sectionText: { fontSize: 14, marginTop: 3 },
  sectionTextRight: { textAlign: "right" },
  sectionTextDisabled: { opacity: 0.68 },
});
