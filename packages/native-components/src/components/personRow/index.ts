export { PersonRow } from "./PersonRow";
export { usePersonNavigation } from "./usePersonNavigation";
