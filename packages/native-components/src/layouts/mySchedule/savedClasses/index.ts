export { SavedClassesDataLayer as SavedClasses } from "./SavedClassesDataLayer";
