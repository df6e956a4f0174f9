export { VenueProfileDataLayer as VenueProfile } from "./VenueProfileDataLayer";
