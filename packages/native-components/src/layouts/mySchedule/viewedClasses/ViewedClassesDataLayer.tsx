import { useQuery } from "@apollo/client/react";
import { ClassCard } from "../../../components/classCard";
import { graphql } from "../../../graphql";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { useOnePress } from "../../../hooks/useOnePress";
import type { Navigation } from "../../../utilities/navigation";
import { RECORDINGS } from "../MySchedule.utils";
import { Recordings } from "../Recordings";
import { useRefetchOnReturn } from "../useRefetchOnReturn";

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
export const ViewedClassesDataLayer = ({ navigation }: { navigation: Navigation }) => {
  const { data, loading, refetch } = useQuery(recentClassesQuery, {
    variables: { input: { ...RECORDINGS, hasViewed: true, type: "CLASS" } },
  });
  useRefetchOnReturn(refetch);
  const [refresh, isRefreshing] = useOnePress(() => refetch());
  const { answer, ...state } = useLastAnswer(data?.classesFeed, { loading });
  return (
    <Recordings
      {...state}
      classes={answer?.classes ?? []}
      emptyText="No Viewed Classes"
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
    />
  );
};
