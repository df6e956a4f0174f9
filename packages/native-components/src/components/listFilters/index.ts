export { DistanceFilter } from "./DistanceFilter";
export { ListFilters } from "./ListFilters";
export { CLEARED_FILTERS, getChipFilters } from "./ListFilters.utils";
