export { InfoScreen } from "./InfoScreen";
