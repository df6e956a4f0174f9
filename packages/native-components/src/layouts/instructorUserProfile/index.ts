export { InstructorUserProfileDataLayer as InstructorUserProfile } from "./InstructorUserProfileDataLayer";
