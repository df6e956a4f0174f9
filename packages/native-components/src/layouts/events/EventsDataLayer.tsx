import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { ClassCard } from "../../components/classCard";
import { generateFetchMore, graphql, type ResultOf } from "../../graphql";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { useToday } from "../../hooks/useToday";
import type { ScreenProps } from "../../routes";
import { Events } from "./Events";
import { getInput, getQuestion } from "./Events.utils";
import { PAGE_SIZE, useFirst } from "./useFirst";

export const classesQuery = graphql(
  `
    query Events_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes {
          id
          videos { id thumbnailURL(type: JPG) }
          ...ClassCard
        }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);

export type FoundClass = NonNullable<NonNullable<ResultOf<typeof classesQuery>["classesFeed"]>["classes"]>[0];

const NO_CLASSES: readonly FoundClass[] = [];

export const EventsDataLayer = ({ getGeoLocation, navigation, route }: ScreenProps<"Events">) => {
  const params = route.params ?? {};
  const today = useToday();
  const question = getQuestion({ params, today });
  const { time: now } = useReferenceTime(question);
  const input = getInput({ ...useGeoLocation({ getGeoLocation }), now, params, today });
  const [rows, setRows] = useState(0);
  const first = useFirst({ input: JSON.stringify(input), question, rows });
  const { data, fetchMore, loading } = useQuery(classesQuery, { variables: { input: { ...input, first } } });
  const feed = useLastAnswer(data?.classesFeed, question);
  const classes = feed?.classes ?? NO_CLASSES;
  if (classes.length !== rows) setRows(classes.length);
  const hasMore = classes.length < (feed?.total ?? 0);
  // None when the list is still that of an earlier time, because it couldn't be asked for again. The next page then
  // brings all that is on screen as well.
  const held = data?.classesFeed?.classes ?? NO_CLASSES;
  return (
    <Events
      classes={classes}
      hasFailed={!loading && !feed}
      hasMore={hasMore}
      isLoading={loading && !feed}
      navigation={navigation}
      onFetchMore={generateFetchMore({
        array: held,
        fetchMore,
        hasMore,
        isLoading: loading,
        variables: { ...input, first: classes.length - held.length + PAGE_SIZE },
      })}
      params={params}
    />
  );
};
