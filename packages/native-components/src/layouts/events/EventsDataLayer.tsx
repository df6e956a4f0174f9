/*
 * Turns the route parameters into a filter key and a query input, and passes the feed that results
 * to `Events`.
 */
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { usePagedFeed } from "../../hooks/usePagedFeed";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { useToday } from "../../hooks/useToday";
import type { ScreenProps } from "../../routes";
import { Events } from "./Events";
import { classesQuery } from "./Events.operations";
import { getClassesInput, getFilterKey } from "./Events.utils";

/** The class search. Lists the classes that match the filters, based on the current time and position. */
export const EventsDataLayer = ({ navigation, route }: ScreenProps<"Events">) => {
  const params = route.params ?? {};
  const today = useToday();
  // The reference time and the feed share this key, so both see a change of filters in the same
  // render. `today` is part of it because the selected day depends on the current one.
  const filters = getFilterKey({ params, today });
  const { time: now } = useReferenceTime(filters);
  const feed = usePagedFeed(classesQuery, {
    filters,
    getFeed: ({ classesFeed }) => classesFeed,
    getRows: ({ classes }) => classes,
    variables: { input: getClassesInput({ ...useGeoLocation(), now, params, today }) },
  });
  return <Events {...feed} navigation={navigation} params={params} />;
};
