/*
 * Runs a user state through `mapStateToProps` and then `getTheme`, so the rows cover both the
 * fallbacks and the final choice.
 */
import { INITIAL_STATE } from "../../reduxStore/user";
import { getTheme, mapStateToProps } from ".";

// "BLUE" falls back to the system setting, so the device's "DARK" applies.
test.each([
  [undefined, "DARK", "DARK"],
  ["LIGHT", "DARK", "LIGHT"],
  ["SYSTEM", undefined, "LIGHT"],
  ["BLUE", "DARK", "DARK"],
])("the setting %s on a device with the theme %s results in %s", (theme, systemTheme, resolvedTheme) => {
  const user = { ...INITIAL_STATE, theme, systemTheme } as typeof INITIAL_STATE;
  expect(getTheme(mapStateToProps({ user }))).toBe(resolvedTheme);
});
