export { AsyncContent } from "./AsyncContent";
