export { TickRow } from "./TickRow";
