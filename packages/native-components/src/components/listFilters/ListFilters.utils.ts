/** "Clear Filters" of a list of places or people. */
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

/** What the chips ask the API for. A distance counts only while its chip is on. */
export const getChipFilters = ({ distance, isDistanceOn, isFavorite }: FilterParams) => ({
  isFavorite: isFavorite || undefined,
  withinDistance: (isDistanceOn && distance) || undefined,
});
