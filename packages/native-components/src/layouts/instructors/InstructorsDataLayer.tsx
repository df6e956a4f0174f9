/*
 * Turns the route's params into filters, queries the approved instructors with them, and passes
 * the feed on to the list.
 */
import { getFilterInput } from "../../components/listFilters";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { usePagedFeed } from "../../hooks/usePagedFeed";
import type { ScreenProps } from "../../routes";
import { Instructors } from "./Instructors";
import { instructorsQuery } from "./Instructors.operations";

/** The list of all instructors, sorted by their number of followers. */
export const InstructorsDataLayer = ({ route }: ScreenProps<"Instructors">) => {
  const { latitude: lat, longitude: long } = useGeoLocation();
  // What remains in `chips` are the params for `getFilterInput`, including the distance that the
  // screen shows.
  const { activityId, ...chips } = route.params ?? {};
  // A null activity becomes undefined, which `JSON.stringify` drops: null and a missing id give
  // the same `filters` string.
  const filters = { activityId: activityId ?? undefined, ...getFilterInput(chips) };
  // The string covers only the filters, not the location or the order.
  const feed = usePagedFeed(instructorsQuery, {
    filters: JSON.stringify(filters),
    getFeed: ({ instructorsFeed }) => instructorsFeed,
    getRows: ({ instructors }) => instructors,
    variables: {
      input: {
        ...filters,
        isApproved: true,
        lat,
        long,
        orderBy: [{ direction: "DESC", field: "subscribersTotal" }],
      },
    },
  });
  return <Instructors {...feed} distance={chips.distance} />;
};
