export { InstructorRecentClasses } from "./InstructorRecentClasses";
