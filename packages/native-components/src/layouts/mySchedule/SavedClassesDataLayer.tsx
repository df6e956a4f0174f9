import { useQuery } from "@apollo/client/react";
import type { Navigation } from "../../utilities/navigation";
import { savedClassesQuery } from "./MySchedule.operations";
import { SAVED_INPUT } from "./MySchedule.utils";
import { Recordings } from "./Recordings";
import { useRefetchOnReturn } from "./useRefetchOnReturn";

/** The recordings that the member wants to keep. */
export const SavedClassesDataLayer = ({ navigation }: { navigation: Navigation }) => {
  const { data, loading, refetch } = useQuery(savedClassesQuery, { variables: { input: SAVED_INPUT } });
  useRefetchOnReturn(refetch);
  return (
    <Recordings
      classes={data?.classesFeed?.classes?.filter(({ isStarred }) => isStarred !== false)}
      emptyText="No Saved Classes"
      isLoading={loading}
      navigation={navigation}
      onRefresh={() => refetch()}
    />
  );
};
