export { ToggleFilterDataLayer as ToggleFilter } from "./ToggleFilterDataLayer";
