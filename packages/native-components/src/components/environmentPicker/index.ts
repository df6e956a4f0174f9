export { EnvironmentPicker } from "./EnvironmentPicker";
export { ServerChips } from "./ServerChips";
