export { TimeZone } from "./TimeZone";
