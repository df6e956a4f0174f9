export { type PressProps, ShrinkingTouchable } from "./ShrinkingTouchable";
