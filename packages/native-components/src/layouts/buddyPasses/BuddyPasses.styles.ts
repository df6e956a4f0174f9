/*
 * Holds the screen's fixed styles in `main` and its theme-dependent background in `template`,
 * where `pill` appears in both.
 */
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * A radius of half the pill's height rounds its ends fully. `marginTop: "auto"` pushes the button
 * to the bottom, which works because `content` fills the screen.
 */
export const stylesheets = createStylesheets({
  template: { pill: { backgroundColor: "screens.buddyPasses.countRemainingBackground" } },
  main: {
    content: { alignItems: "center", flex: 1, paddingHorizontal: SCREEN_PADDING * 2 },
    count: { fontSize: 64, lineHeight: 72, marginLeft: 20 },
    description: { fontSize: 14, lineHeight: 20, maxWidth: 360, textAlign: "center" },
    pill: {
      alignItems: "center",
      borderRadius: 60,
      flexDirection: "row",
      height: 120,
      justifyContent: "center",
      marginVertical: 32,
      maxWidth: 360,
      width: "100%",
    },
    send: { marginTop: "auto" },
  },
});
