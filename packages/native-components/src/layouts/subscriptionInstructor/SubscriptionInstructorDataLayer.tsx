/*
 * Holds the picker's search text, queries the matching instructors and passes both to the screen.
 * Each change of the text gives the query new variables.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { SubscriptionInstructor } from "./SubscriptionInstructor";
import { instructorsQuery } from "./SubscriptionInstructor.operations";

export const SubscriptionInstructorDataLayer = ({
  navigation,
  route,
}: ScreenProps<"SubscriptionInstructor">) => {
  const [search, setSearch] = useState("");
  // An empty search skips the request, in step with the screen, which shows its explanation
  // instead of results. Otherwise at most 25 approved instructors are requested.
  const { data, loading } = useQuery(
    instructorsQuery,
    search ? { variables: { input: { first: 25, isApproved: true, search } } } : skipToken,
  );
  // The default keeps `instructors` an array before any data arrives.
  const { retained: instructors = [], ...state } = useRetainedData(data?.instructorsFeed?.instructors, {
    filters: search,
    loading,
  });
  return (
    <SubscriptionInstructor
      {...state}
      instructors={instructors}
      navigation={navigation}
      planName={route.params?.planName ?? undefined}
      search={search}
      setSearch={setSearch}
    />
  );
};
