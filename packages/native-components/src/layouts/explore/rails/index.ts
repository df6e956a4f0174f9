export { Instructors } from "./Instructors";
export { LiveStreams } from "./LiveStreams";
export { MyInstructors } from "./MyInstructors";
export { MyVenues } from "./MyVenues";
export { PopularVenues } from "./PopularVenues";
export { RecommendedInstructors } from "./RecommendedInstructors";
export { getIsNewInstructor, type Standpoint } from "./rails.utils";
export { VenueClasses, VenueClassesPlaceholder } from "./VenueClasses";
export { Videos } from "./Videos";
