export { FindClosestVenueDataLayer as FindClosestVenue } from "./FindClosestVenueDataLayer";
