export { VisitorsDataLayer as Visitors } from "./VisitorsDataLayer";
