/*
 * Lays out the referral section of the plan page. Only the chip's border color is named in
 * `template`, so Referral gets the chip through `useThemeStyles` and reads its other styles
 * straight from `main`.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { chip: { borderColor: "border" } },
  main: {
    caption: { marginBottom: 8, opacity: 0.5 },
    chip: {
      alignItems: "center",
      borderRadius: 28,
      borderWidth: 1,
      flexDirection: "row",
      gap: 10,
      marginBottom: 24,
      maxWidth: "100%",
      padding: 7,
      paddingRight: 16,
    },
    link: { color: colors.blue[900] },
    linkArea: { justifyContent: "center", marginBottom: 16, minHeight: 44 },
    name: { flexShrink: 1 },
  },
});
