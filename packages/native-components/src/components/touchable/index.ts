export { isAccidentalDoubleTap } from "./isAccidentalDoubleTap";
export { OptionalTouchable } from "./OptionalTouchable";
export { Touchable } from "./Touchable";
export type { TouchableProps } from "./types";
