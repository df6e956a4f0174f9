import { withTheme } from "../../hooks/withTheme";
import { Icon } from "../icon";
import { ICON_TYPES, SIZES } from "../pillButton";
import { ContainedButtonView } from "./ContainedButton";
import { COLORS } from "./ContainedButton.utils";

export { CONDENSED_HEIGHT, HEIGHT } from "../pillButton";

/** The main action of a screen, sheet or dialog. */
export const ContainedButton = Object.assign(withTheme(ContainedButtonView), {
  COLORS,
  ICON_TYPES,
  ICONS: Icon.NAMES,
  SIZES,
});
