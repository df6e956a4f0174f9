export { InstructorEventProfileDataLayer as InstructorEventProfile } from "./InstructorEventProfileDataLayer";
