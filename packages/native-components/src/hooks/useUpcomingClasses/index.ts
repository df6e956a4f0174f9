export { useUpcomingClasses } from "./useUpcomingClasses";
