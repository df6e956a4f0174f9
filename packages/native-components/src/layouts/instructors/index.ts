export { InstructorsDataLayer as Instructors } from "./InstructorsDataLayer";
