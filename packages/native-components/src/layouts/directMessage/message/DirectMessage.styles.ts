import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    bubble: { backgroundColor: "border" },
    bubbleOwn: { backgroundColor: colors.blue[900] },
  },
  main: {
    bubble: { borderRadius: 17, flexShrink: 1, marginLeft: 7, paddingHorizontal: 13, paddingVertical: 7 },
    date: { marginVertical: 24, opacity: 0.6, textAlign: "center" },
    message: { paddingTop: 12 },
    row: {
      alignSelf: "flex-start",
      flexDirection: "row",
      maxWidth: "75%",
      paddingLeft: SCREEN_PADDING,
    },
    rowOwn: { alignSelf: "flex-end", paddingLeft: 0, paddingRight: SCREEN_PADDING },
    textOwn: { color: colors.white[900] },
  },
});
