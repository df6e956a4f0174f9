export { ScreenDataLayer as Screen } from "./ScreenDataLayer";
