export { ActionBarDataLayer as ActionBar } from "./ActionBarDataLayer";
