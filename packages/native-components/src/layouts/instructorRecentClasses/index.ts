export { InstructorRecentClasses } from "./InstructorRecentClasses";
export { useRecentClassesInput } from "./useRecentClassesInput";
