export { ChoiceChips } from "./ChoiceChips";
