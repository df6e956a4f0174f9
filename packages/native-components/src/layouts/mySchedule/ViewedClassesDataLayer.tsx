import { useQuery } from "@apollo/client/react";
import type { Navigation } from "../../utilities/navigation";
import { recentClassesQuery } from "./MySchedule.operations";
import { HISTORY_INPUT } from "./MySchedule.utils";
import { Recordings } from "./Recordings";
import { useRefetchOnReturn } from "./useRefetchOnReturn";

/** The recordings that the member has watched. */
export const ViewedClassesDataLayer = ({ navigation }: { navigation: Navigation }) => {
  const { data, loading, refetch } = useQuery(recentClassesQuery, { variables: { input: HISTORY_INPUT } });
  useRefetchOnReturn(refetch);
  return (
    <Recordings
      classes={data?.classesFeed?.classes}
      emptyText="No Viewed Classes"
      isLoading={loading}
      navigation={navigation}
      onRefresh={() => refetch()}
    />
  );
};
