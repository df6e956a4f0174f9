export { VenueVisitorsDataLayer as VenueVisitors } from "./VenueVisitorsDataLayer";
