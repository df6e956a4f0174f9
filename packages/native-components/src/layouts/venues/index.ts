export { VenuesDataLayer as Venues } from "./VenuesDataLayer";
