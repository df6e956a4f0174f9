export { SelectDependentsDataLayer as SelectDependents } from "./SelectDependentsDataLayer";
