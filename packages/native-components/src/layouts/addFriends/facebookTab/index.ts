export { FacebookTabDataLayer as FacebookTab } from "./FacebookTabDataLayer";
