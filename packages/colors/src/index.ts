export { colors } from "./colors";
export { hexToRgba } from "./hexToRgba";
