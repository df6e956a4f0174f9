/*
 * Styles of the legacy button, split into theme-dependent colors and fixed layout. The button
 * looks them up by the names of its color and size, so these keys must match the constants in its
 * utilities.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

/**
 * Each radius is half of the height, which gives round ends: 50 and 25, 38 and 19, 32 and 16. A
 * bordered color needs an entry in both parts, its border color in `template` and its width in
 * `main`.
 */
export const stylesheets = createStylesheets({
  template: {
    blue: { backgroundColor: colors.blue[600] },
    disabledFill: { backgroundColor: "components.containedButton.disabledBackgroundColor" },
    gold: { backgroundColor: colors.gold[900] },
    green: { backgroundColor: colors.green[600] },
    orange: { backgroundColor: colors.yellow[600] },
    pink: { backgroundColor: colors.pink[600] },
    transparent: { borderColor: "components.button.transparentBorder" },
    transparentWhite: { backgroundColor: "rgba(255, 255, 255, 0.25)" },
    white: { backgroundColor: colors.white[900] },
    whitePink: { backgroundColor: colors.white[900], borderColor: "components.button.whitePinkBorder" },
  },
  main: {
    container: { alignItems: "center", justifyContent: "center", maxWidth: "100%" },
    fullWidth: { width: "100%" },
    inner: { alignItems: "center", flexDirection: "row", maxWidth: "100%" },
    label: { flexShrink: 1 },
    large: { borderRadius: 25, height: 50, paddingHorizontal: 32 },
    medium: { borderRadius: 19, height: 38, paddingHorizontal: 17 },
    small: { borderRadius: 16, height: 32, paddingHorizontal: 14 },
    transparent: { borderWidth: 1 },
    whitePink: { borderWidth: 1 },
  },
});
