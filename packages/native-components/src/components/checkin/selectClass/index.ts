export { SelectClassDataLayer as SelectClass } from "./SelectClassDataLayer";
