export { ViewedClassesDataLayer as ViewedClasses } from "./ViewedClassesDataLayer";
