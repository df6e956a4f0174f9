export { InfoScreen } from "./InfoScreen";
export { NoResults } from "./NoResults";
