import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

const AVATAR_SIZE = 40;

export const stylesheets = createStylesheets({
  template: {
    row: { borderBottomColor: "border" },
    rowUnseen: { backgroundColor: "screens.notifications.newBackground" },
    sentence: { color: "screens.notifications.normalText" },
  },
  main: {
    below: { marginTop: 12 },
    buttons: { flexDirection: "row", gap: 8, marginTop: 12 },
    logo: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: AVATAR_SIZE / 2,
      height: AVATAR_SIZE,
      justifyContent: "center",
      width: AVATAR_SIZE,
    },
    quote: { marginTop: 8, opacity: 0.5 },
    row: {
      alignItems: "flex-start",
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 10,
      padding: SCREEN_PADDING,
    },
    texts: { flex: 1 },
    time: { fontSize: 10, opacity: 0.5 },
    timeRow: { alignItems: "center", flexDirection: "row", marginTop: 6 },
  },
});
