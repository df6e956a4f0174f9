import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const PHOTO_SIZE = 160;

/** The size of a card, with space for a name of two lines. Rails reserve this space while they load. */
export const DIMENSIONS = { height: 240, photoHeight: PHOTO_SIZE, width: PHOTO_SIZE };

const LABEL_INSET = 8;

export const stylesheets = createStylesheets({
  template: {
    photo: { backgroundColor: "border" },
    place: { color: "components.liveStream.grayText" },
  },
  main: {
    card: { maxWidth: PHOTO_SIZE, minHeight: DIMENSIONS.height, width: PHOTO_SIZE },
    photo: { borderRadius: 8, height: PHOTO_SIZE, marginBottom: 8, overflow: "hidden", width: PHOTO_SIZE },
    live: {
      alignItems: "center",
      backgroundColor: "#EB3A3F",
      borderRadius: 6,
      flexDirection: "row",
      gap: 4,
      left: LABEL_INSET,
      paddingHorizontal: 6,
      paddingVertical: 4,
      position: "absolute",
      top: LABEL_INSET,
    },
    liveText: { color: colors.white[900], fontSize: 10 },
    time: {
      backgroundColor: "rgba(0, 0, 0, 0.75)",
      borderRadius: 6,
      left: LABEL_INSET,
      paddingHorizontal: 6,
      paddingVertical: 5,
      position: "absolute",
      top: 128,
    },
    timeText: { color: colors.white[900] },
    instructor: { alignItems: "center", flexDirection: "row", gap: 8, marginVertical: 4 },
    instructorName: { flexShrink: 1 },
  },
});
