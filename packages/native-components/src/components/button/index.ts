import { Button as ButtonView } from "./Button";
import { COLORS, SIZES } from "./Button.utils";

/** The legacy button. New screens use `ContainedButton`, `OutlinedButton` or `TextButton`. */
export const Button = Object.assign(ButtonView, { COLORS, SIZES });
