export { comparePeople, compareTexts } from "./comparePeople";
export { getPeople } from "./getPeople";
export { getSlugIfTippable } from "./getSlugIfTippable";
export { getUserLocation } from "./getUserLocation";
export { isInstructorOrApplicant } from "./isInstructorOrApplicant";
