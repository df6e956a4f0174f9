export { comparePeople, compareTexts } from "./comparePeople";
export { getPeople } from "./getPeople";
export { getTipSlug } from "./getTipSlug";
export { getUserLocation } from "./getUserLocation";
