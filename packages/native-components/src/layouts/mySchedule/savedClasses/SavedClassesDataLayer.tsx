import { useQuery } from "@apollo/client/react";
import { ClassCard } from "../../../components/classCard";
import { graphql } from "../../../graphql";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { useOnePress } from "../../../hooks/useOnePress";
import type { Navigation } from "../../../utilities/navigation";
import { RECORDINGS } from "../MySchedule.utils";
import { Recordings } from "../Recordings";
import { useRefetchOnReturn } from "../useRefetchOnReturn";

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

/** The recordings that the member wants to keep. */
export const SavedClassesDataLayer = ({ navigation }: { navigation: Navigation }) => {
  const { data, loading, refetch } = useQuery(savedClassesQuery, {
    variables: { input: { ...RECORDINGS, isStarred: true } },
  });
  useRefetchOnReturn(refetch);
  const [refresh, isRefreshing] = useOnePress(() => refetch());
  const { answer, ...state } = useLastAnswer(data?.classesFeed, { loading });
  return (
    <Recordings
      {...state}
      classes={answer?.classes?.filter(({ isStarred }) => isStarred !== false) ?? []}
      emptyText="No Saved Classes"
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
    />
  );
};
