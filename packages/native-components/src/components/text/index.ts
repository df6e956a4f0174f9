import { SIZES, Text as TextView } from "./Text";

export type { TextSize } from "./Text";
export { brandText } from "./Text.styles";

export const Text = Object.assign(TextView, { SIZES });
