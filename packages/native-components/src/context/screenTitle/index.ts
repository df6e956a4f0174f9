export { ScreenTitle } from "./ScreenTitle";
export { ScreenTitleProvider } from "./ScreenTitleProvider";
