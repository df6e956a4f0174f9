export { IconRow } from "./IconRow";
