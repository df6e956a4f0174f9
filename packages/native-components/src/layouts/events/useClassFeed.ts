import { useQuery } from "@apollo/client/react";
import { equal } from "@wry/equality";
import { useState } from "react";
import { generateFetchMore } from "../../graphql";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { useToday } from "../../hooks/useToday";
import type { GetGeoLocation } from "../../routes";
import { classesQuery, type FoundClass } from "./Events.operations";
import { type EventsParams, getFilterKey, getInput } from "./Events.utils";

const PAGE_SIZE = 50;

const NO_CLASSES: readonly FoundClass[] = [];

export type ClassFeed = {
  classes: readonly FoundClass[];
  /** The first answer never came. */
  hasFailed: boolean;
  hasMore: boolean;
  isLoading: boolean;
  showMore: () => void;
};

type ClassFeedOptions = { getGeoLocation: GetGeoLocation; params: EventsParams };

/**
 * The classes that the filters find from the present time and place. Other filters begin with an empty list. While only
 * time passes or the person moves, the list stays on screen until it has been renewed.
 */
export const useClassFeed = ({ getGeoLocation, params }: ClassFeedOptions): ClassFeed => {
  const today = useToday();
  const filterKey = getFilterKey({ params, today });
  const { time: now } = useReferenceTime(filterKey);
  const input = getInput({ ...useGeoLocation({ getGeoLocation }), now, params, today });
  const [asked, setAsked] = useState({ filterKey, first: PAGE_SIZE, input });
  const { data, fetchMore, loading } = useQuery(classesQuery, {
    variables: { input: { ...asked.input, first: asked.first } },
  });
  const {
    answer: feed,
    hasFailed,
    isLoading,
  } = useLastAnswer(data?.classesFeed, { filters: asked.filterKey, loading });
  const classes = feed?.classes ?? NO_CLASSES;
  const hasSameFilters = filterKey === asked.filterKey;
  if (!hasSameFilters || !equal(input, asked.input)) {
    // A renewal asks for all that is on screen: the list would otherwise shrink under whoever comes back to its end.
    setAsked({ filterKey, first: hasSameFilters ? Math.max(PAGE_SIZE, classes.length) : PAGE_SIZE, input });
  }
  const hasMore = classes.length < (feed?.total ?? 0);
  // None where a renewal failed. The next page then begins at the top and brings all that is on screen as well.
  const held = data?.classesFeed?.classes ?? NO_CLASSES;
  return {
    classes,
    hasFailed,
    hasMore,
    isLoading,
    showMore: generateFetchMore({
      array: held,
      fetchMore,
      hasMore,
      isLoading: loading,
      variables: { ...asked.input, first: classes.length - held.length + PAGE_SIZE },
    }),
  };
};
