export { getPeople } from "./getPeople";
export { getUserLocation } from "./getUserLocation";
