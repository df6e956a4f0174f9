export { MonthlyTipsDataLayer as MonthlyTips } from "./MonthlyTipsDataLayer";
