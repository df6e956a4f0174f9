export { PersonRow } from "./PersonRow";
