export { CheckboxRow } from "./CheckboxRow";
