export { ScheduledClassesDataLayer as ScheduledClasses } from "./ScheduledClassesDataLayer";
