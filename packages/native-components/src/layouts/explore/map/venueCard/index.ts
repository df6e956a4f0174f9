export { VenueCardDataLayer as VenueCard } from "./VenueCardDataLayer";
