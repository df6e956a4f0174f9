export { findTabLabel, selectHasFeedTab } from "./TabBar.utils";
export { TabBarDataLayer as TabBar } from "./TabBarDataLayer";
