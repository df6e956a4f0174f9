import { Icon } from "../icon";
import { ICON_TYPES, SIZES } from "../pillButton";
import { COLORS, OutlinedButton as OutlinedButtonView } from "./OutlinedButton";

/** The second action beside a filled button. */
export const OutlinedButton = Object.assign(OutlinedButtonView, {
  COLORS,
  ICON_NAMES: Icon.NAMES,
  ICON_TYPES,
  SIZES,
});
