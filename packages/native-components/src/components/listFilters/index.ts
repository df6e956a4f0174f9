export { DistanceFilter } from "./DistanceFilter";
export { ListFilters } from "./ListFilters";
export { CLEARED_FILTERS, getFilterInput } from "./ListFilters.utils";
