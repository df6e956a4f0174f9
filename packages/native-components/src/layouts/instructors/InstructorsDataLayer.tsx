import { useQuery } from "@apollo/client/react";
import { getChipFilters } from "../../components/listFilters";
import { generateFetchMore, type VariablesOf } from "../../graphql";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { Instructors } from "./Instructors";
import { instructorsQuery } from "./Instructors.operations";

/** All instructors, those with the most followers first. */
export const InstructorsDataLayer = ({ getGeoLocation, navigation, route }: ScreenProps<"Instructors">) => {
  const { latitude: lat, longitude: long } = useGeoLocation({ getGeoLocation });
  const { activityId, ...chips } = route.params ?? {};
  const filters = { activityId: activityId ?? undefined, ...getChipFilters(chips) };
  const input: VariablesOf<typeof instructorsQuery>["input"] = {
    ...filters,
    first: 50,
    isApproved: true,
    lat,
    long,
    orderBy: [{ direction: "DESC", field: "subscribersTotal" }],
  };
  const { data, fetchMore, loading } = useQuery(instructorsQuery, { variables: { input } });
  const { answer, hasFailed, isLoading } = useLastAnswer(data?.instructorsFeed, {
    filters: JSON.stringify(filters),
    loading,
  });
  const instructors = answer?.instructors ?? [];
  const hasMore = instructors.length < (answer?.total ?? 0);
  return (
    <Instructors
      distance={chips.distance}
      hasFailed={hasFailed}
      instructors={instructors}
      isLoading={isLoading}
      navigation={navigation}
      showMore={
        hasMore
          ? generateFetchMore({
              array: instructors,
              fetchMore,
              hasMore,
              isLoading: loading,
              variables: input,
            })
          : null
      }
    />
  );
};
