/*
 * Checks that a distance counts only while `isDistanceOn` is set, and that a false `isFavorite`
 * adds no filter.
 */
import { getVenueFilters, type VenuesParams } from "./Venues.utils";

test.each<[VenuesParams, object]>([
  [{ activity: "Yoga", distance: 5, isFavorite: false }, {}],
  [{ isDistanceOn: true }, {}],
  [
    { activityId: 0, distance: 5, isDistanceOn: true, isFavorite: true },
    { activityIds: [0], isFavorite: true, withinDistance: 5 },
  ],
])("the filters %j become the query input %j", (params, filters) => {
  // `toEqual` ignores undefined properties, so `activityIds: undefined` equals a missing one.
  expect(getVenueFilters(params)).toEqual(filters);
});
