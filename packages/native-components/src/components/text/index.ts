import { withTheme } from "../../hooks/withTheme";
import { SIZES, TextWrapper } from "./Text";

export type { TextProps, TextSize } from "./Text";
export { brandText } from "./Text.styles";

export const Text = Object.assign(withTheme(TextWrapper), { SIZES });
