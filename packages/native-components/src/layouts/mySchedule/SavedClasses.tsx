import { useQuery } from "@apollo/client/react";
import { ClassCard } from "../../components/classCard";
import { graphql } from "../../graphql";
import { usePullToRefresh } from "../../hooks/usePullToRefresh";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { Navigation } from "../../utilities/navigation";
import { RECORDINGS_INPUT } from "./MySchedule.utils";
import { Recordings } from "./Recordings";
import { useRefetchOnFocus } from "./useRefetchOnFocus";

const savedClassesQuery = graphql(
  `
    query MySchedule_savedClassesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { ...ClassCard isStarred }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);

/** The recordings that the member has saved. */
export const SavedClasses = ({ navigation }: { navigation: Navigation }) => {
  const { data, loading, refetch } = useQuery(savedClassesQuery, {
    variables: { input: { ...RECORDINGS_INPUT, isStarred: true } },
  });
  useRefetchOnFocus(refetch);
  const [refresh, isRefreshing] = usePullToRefresh(refetch);
  const { retained, ...state } = useRetainedData(data?.classesFeed, { loading });
  return (
    <Recordings
      {...state}
      classes={retained?.classes?.filter(({ isStarred }) => isStarred !== false) ?? []}
      emptyText="No Saved Classes"
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
    />
  );
};
