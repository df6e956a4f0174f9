import { withTheme } from "../../hooks/withTheme";
import { SIZES, TextWrapper } from "./Text";

export type { TextProps, TextSize } from "./Text";

export const Text = Object.assign(withTheme(TextWrapper), { SIZES });
