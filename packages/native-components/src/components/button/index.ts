import { withTheme } from "../../hooks/withTheme";
import { ButtonView } from "./Button";
import { COLORS, SIZES } from "./Button.utils";

/** The older button. New screens take `ContainedButton`, `OutlinedButton` or `TextButton`. */
export const Button = Object.assign(withTheme(ButtonView), { COLORS, SIZES });
