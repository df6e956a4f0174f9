export { InstructorProfileDataLayer as InstructorEditProfile } from "./InstructorProfileDataLayer";
