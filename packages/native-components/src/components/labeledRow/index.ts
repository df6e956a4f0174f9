export { LabeledRow } from "./LabeledRow";
