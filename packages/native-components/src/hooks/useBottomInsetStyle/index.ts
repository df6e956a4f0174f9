export { useBottomInsetStyle } from "./useBottomInsetStyle";
