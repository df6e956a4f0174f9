import { Button as ButtonView } from "./Button";
import { COLORS, SIZES } from "./Button.utils";

/** The older button. New screens take `ContainedButton`, `OutlinedButton` or `TextButton`. */
export const Button = Object.assign(ButtonView, { COLORS, SIZES });
