export { Touchable } from "./Touchable";
