export { useComingClasses } from "./useComingClasses";
