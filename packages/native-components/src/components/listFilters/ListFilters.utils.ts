/** "Clear Filters" of a list of places or people. */
export const CLEARED_FILTERS = {
  activity: undefined,
  activityId: undefined,
  distance: undefined,
  isDistanceOn: undefined,
  isFavorite: undefined,
};
