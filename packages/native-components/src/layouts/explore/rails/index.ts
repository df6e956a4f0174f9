export { FirstRail } from "./FirstRail";
export { Instructors } from "./Instructors";
export { LiveStreams } from "./LiveStreams";
export { MyVenues } from "./MyVenues";
export { PopularVenues } from "./PopularVenues";
export { RecommendedInstructors } from "./RecommendedInstructors";
export { getIsNewInstructor, type Standpoint } from "./rails.utils";
export { VenueClasses, VenueClassesPlaceholder } from "./VenueClasses";
export { Videos } from "./Videos";
