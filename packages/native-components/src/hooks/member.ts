import type { TypedDocumentNode } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { useSelector } from "react-redux";
import { graphql } from "../graphql";
import type { RootState } from "../reduxStore";
import { getActivePlan } from "../utilities/plans";

/** Returns the id of the signed-in member, or null for a guest. */
export const useAuthorizedUserId = () => useSelector(({ user }: RootState) => user.authorizedUserId);

/** Runs a query about the signed-in member. For a guest, nothing is requested. */
export const useMemberQuery = <Data>(
  query: TypedDocumentNode<Data, { input: { id: number } }>,
  options?: {
    context?: { skipCacheFallback?: true };
    fetchPolicy?: "cache-first" | "network-only";
  },
) => {
  const id = useAuthorizedUserId();
  return useQuery(query, id == null ? skipToken : { ...options, variables: { input: { id } } });
};

const planQuery = graphql(`
  query Member_plan($input: UserInput!) {
    user(input: $input) { id subscription { id hasVenueAccess status } }
  }
`);

/**
 * Returns the member's active plan. Until it has loaded, returns the plan that the phone stored last time.
 * Otherwise, the layout would shift when the response arrives.
 */
export const useMemberPlan = () => {
  const { data, loading } = useMemberQuery(planQuery, { fetchPolicy: "cache-first" });
  const storedPlan = useSelector(({ user: { user } }: RootState) => user?.subscription);
  const subscription = data?.user ? data.user.subscription : storedPlan;
  const isUnknown = subscription === undefined && loading;
  const plan = subscription && getActivePlan({ subscription });
  return { hasVenueAccess: isUnknown ? undefined : (plan?.hasVenueAccess ?? false), plan };
};
