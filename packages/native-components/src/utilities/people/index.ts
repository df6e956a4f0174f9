export { comparePeople, compareTexts } from "./comparePeople";
export { getIsInstructor } from "./getIsInstructor";
export { getPeople } from "./getPeople";
export { getTipSlug } from "./getTipSlug";
export { getUserLocation } from "./getUserLocation";
