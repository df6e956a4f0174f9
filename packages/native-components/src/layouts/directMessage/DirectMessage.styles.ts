import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { bar: { borderTopColor: "border" }, messages: { borderTopColor: "border" } },
  main: {
    banner: { alignSelf: "center", marginTop: 24, maxWidth: 204, opacity: 0.6, textAlign: "center" },
    bar: {
      alignItems: "center",
      borderTopWidth: 1,
      flexDirection: "row",
      gap: 16,
      paddingHorizontal: SCREEN_PADDING,
      paddingTop: 12,
    },
    // The list is inverted, so this is the space below the newest message.
    content: { paddingTop: 12 },
    field: { flex: 1 },
    messages: { borderTopWidth: 1, flex: 1 },
    // `bottom` moves the title up a little, because headers place it lower than the items beside it.
    person: { alignItems: "center", bottom: 3, flexDirection: "row", gap: 12, width: "100%" },
    personTexts: { flexShrink: 1 },
    send: { color: colors.blue[900] },
    sendDisabled: { opacity: 0.6 },
    showMore: { alignItems: "center", paddingTop: SCREEN_PADDING },
    subscribed: { opacity: 0.6 },
  },
});
