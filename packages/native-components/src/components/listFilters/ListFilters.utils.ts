import type { RouteParams } from "../../routes";

type ListParams = NonNullable<RouteParams["Instructors"]> & NonNullable<RouteParams["Venues"]>;

/** The route parameters that "Clear Filters" resets on the lists of venues and instructors. */
export const CLEARED_FILTERS = {
  activity: undefined,
  activityId: undefined,
  distance: undefined,
  isDistanceOn: undefined,
  isFavorite: undefined,
} satisfies Record<keyof ListParams, undefined>;

/**
 * Returns the query input for the "Favorites" and distance filters. The distance is only included while its
 * filter is on.
 */
export const getFilterInput = ({ distance, isDistanceOn, isFavorite }: ListParams) => ({
  isFavorite: isFavorite || undefined,
  withinDistance: (isDistanceOn && distance) || undefined,
});
