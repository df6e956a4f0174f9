export { comparePeople, compareTexts } from "./comparePeople";
export { getPeople } from "./getPeople";
export { getUserLocation } from "./getUserLocation";
