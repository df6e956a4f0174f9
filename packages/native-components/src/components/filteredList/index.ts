export { FilteredList } from "./FilteredList";
