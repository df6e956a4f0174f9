export { TabBarDataLayer as TabBar } from "./TabBarDataLayer";
