export { TickMark } from "./TickMark";
