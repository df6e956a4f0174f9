/** The route parameters that "Clear Filters" resets on the lists of venues and instructors. */
export const CLEARED_FILTERS = {
  activity: undefined,
  activityId: undefined,
  distance: undefined,
  isDistanceOn: undefined,
  isFavorite: undefined,
};

type FilterParams = {
  distance?: number | null;
  isDistanceOn?: boolean | null;
  isFavorite?: boolean | null;
};

/** Returns the part of the query input that the filter chips determine. The distance only applies while its chip is on. */
export const getFilterInput = ({ distance, isDistanceOn, isFavorite }: FilterParams) => ({
  isFavorite: isFavorite || undefined,
  withinDistance: (isDistanceOn && distance) || undefined,
});
