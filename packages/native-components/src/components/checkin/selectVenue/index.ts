export { SelectVenueDataLayer as SelectVenue } from "./SelectVenueDataLayer";
