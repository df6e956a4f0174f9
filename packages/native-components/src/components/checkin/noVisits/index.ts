export { NoVisits } from "./NoVisits";
