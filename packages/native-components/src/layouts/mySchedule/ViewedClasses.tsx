import { useQuery } from "@apollo/client/react";
import { ClassCard } from "../../components/classCard";
import { graphql } from "../../graphql";
import { usePullToRefresh } from "../../hooks/usePullToRefresh";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { Navigation } from "../../utilities/navigation";
import { RECORDINGS_INPUT } from "./MySchedule.utils";
import { Recordings } from "./Recordings";
import { useRefetchOnFocus } from "./useRefetchOnFocus";

const recentClassesQuery = graphql(
  `
    query MySchedule_recentClassesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { ...ClassCard }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);

/** The recordings that the member has watched. */
export const ViewedClasses = ({ navigation }: { navigation: Navigation }) => {
  const { data, loading, refetch } = useQuery(recentClassesQuery, {
    variables: { input: { ...RECORDINGS_INPUT, hasViewed: true, type: "CLASS" } },
  });
  useRefetchOnFocus(refetch);
  const [refresh, isRefreshing] = usePullToRefresh(refetch);
  const { retained, ...state } = useRetainedData(data?.classesFeed, { loading });
  return (
    <Recordings
      {...state}
      classes={retained?.classes ?? []}
      emptyText="No Viewed Classes"
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
    />
  );
};
