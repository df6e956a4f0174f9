export { RadioRow } from "./RadioRow";
