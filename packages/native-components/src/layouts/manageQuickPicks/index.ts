export { ManageQuickPicksDataLayer as ManageQuickPicks } from "./ManageQuickPicksDataLayer";
