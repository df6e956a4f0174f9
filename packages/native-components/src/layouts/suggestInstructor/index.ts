export { SuggestInstructorDataLayer as SuggestInstructor } from "./SuggestInstructorDataLayer";
