import { Icon } from "../icon";
import { CONDENSED_HEIGHT, HEIGHT, ICON_TYPES, SIZES } from "../pillButton";
import { COLORS, OutlinedButton as OutlinedButtonView } from "./OutlinedButton";

/** A button for a secondary action, beside a `ContainedButton` for the main one. */
export const OutlinedButton = Object.assign(OutlinedButtonView, {
  COLORS,
  CONDENSED_HEIGHT,
  HEIGHT,
  ICON_NAMES: Icon.NAMES,
  ICON_TYPES,
  SIZES,
});
