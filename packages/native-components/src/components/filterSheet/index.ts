export { ApplyButton } from "./ApplyButton";
export { FilterSheet } from "./FilterSheet";
