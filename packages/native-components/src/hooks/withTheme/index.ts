export { withTheme } from "./withTheme";
