export { InstructorProfileDataLayer as InstructorProfile } from "./InstructorProfileDataLayer";
