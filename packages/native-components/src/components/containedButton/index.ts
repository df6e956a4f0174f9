import { Icon } from "../icon";
import { CONDENSED_HEIGHT, HEIGHT, ICON_TYPES, SIZES } from "../pillButton";
import { ContainedButton as ContainedButtonView } from "./ContainedButton";
import { COLORS } from "./ContainedButton.utils";

/** The button for the main action of a screen, sheet or dialog. */
export const ContainedButton = Object.assign(ContainedButtonView, {
  COLORS,
  CONDENSED_HEIGHT,
  HEIGHT,
  ICON_TYPES,
  ICONS: Icon.NAMES,
  SIZES,
});
