export { ScreenTitle } from "./ScreenTitle";
export { ScreenTitleProvider, StepTitleProvider } from "./ScreenTitleProvider";
