/** The rails that a start shows first. The others are in `laterRails`, which loads after them. */
export { LiveStreams } from "./LiveStreams";
export { MyInstructors } from "./MyInstructors";
export { MyVenues } from "./MyVenues";
export { PopularVenues } from "./PopularVenues";
export { getIsNewInstructor, type Standpoint } from "./rails.utils";
