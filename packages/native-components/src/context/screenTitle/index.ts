export { ScreenTitle } from "./ScreenTitle";
export { ScreenTitleAnnouncer, StepTitleAnnouncer } from "./ScreenTitleAnnouncer";
export { ScreenTitleContext } from "./ScreenTitleContext";
