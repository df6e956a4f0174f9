export { InstructorClasses } from "./InstructorClasses";
