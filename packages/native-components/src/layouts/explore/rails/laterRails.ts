export { Instructors } from "./Instructors";
export { VenueClasses } from "./VenueClasses";
export { Videos } from "./Videos";
