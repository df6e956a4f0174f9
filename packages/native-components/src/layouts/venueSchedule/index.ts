export { VenueScheduleDataLayer as VenueSchedule } from "./VenueScheduleDataLayer";
