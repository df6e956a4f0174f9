export { InstructorFollowersDataLayer as InstructorFollowers } from "./InstructorFollowersDataLayer";
