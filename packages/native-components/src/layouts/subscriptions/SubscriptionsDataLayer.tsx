/*
 * Loads the member's subscription and, if the route names one, the instructor who led them here,
 * then hands both to the plan list.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { getActivePlan } from "../../utilities/plans";
import { Subscriptions } from "./Subscriptions";

/**
 * `getActivePlan` gets the whole user, so the subscription fields that it reads must be selected
 * here.
 */
const userQuery = graphql(`
  query Subscriptions_user($input: UserInput!) {
    user(input: $input) { id hasTrialedPreviously subscription { id plan status } }
  }
`);

const instructorQuery = graphql(`
  query Subscriptions_instructor($input: InstructorInput!) {
    instructor(input: $input) { id user { id firstname } }
  }
`);

export const SubscriptionsDataLayer = ({ navigation, route }: ScreenProps<"Subscriptions">) => {
  const id = route.params?.instructorId;
  const { accessFlags } = useAccessFlags();
  // No variables are passed, although the query requires `$input`; supplying them is left to
  // `useMemberQuery`.
  const { data, loading } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const { retained: user } = useRetainedData(data?.user, { loading });
  // `== null` skips the request for both null and undefined. The instructor then stays undefined,
  // and the list appears in its plain frame.
  const { data: instructorData } = useQuery(
    instructorQuery,
    id == null ? skipToken : { fetchPolicy: "cache-first", variables: { input: { id } } },
  );
  return (
    <Subscriptions
      accessFlags={accessFlags}
      currentPlan={getActivePlan(user)?.plan}
      instructor={instructorData?.instructor}
      isTrialOffered={!user?.hasTrialedPreviously}
      navigation={navigation}
    />
  );
};
