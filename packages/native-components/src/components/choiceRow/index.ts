export { ChoiceRow } from "./ChoiceRow";
