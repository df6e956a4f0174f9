import type { TypedDocumentNode } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { useSelector } from "react-redux";
import { graphql } from "../graphql";
import type { RootState } from "../reduxStore";
import { getActivePlan } from "../utilities/plans";

/** The id of the signed-in member; null for a guest. */
export const useAuthorizedUserId = () => useSelector(({ user }: RootState) => user.authorizedUserId);

/** Asks about the signed-in member. For a guest nothing is asked. */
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

/** The member's plan. Until it is loaded, that of the last start counts: what depends on it stands where it stood. */
export const useMemberPlan = () => {
  const { data, loading } = useMemberQuery(planQuery, { fetchPolicy: "cache-first" });
  const storedPlan = useSelector(({ user: { user } }: RootState) => user?.subscription);
  const subscription = data?.user ? data.user.subscription : storedPlan;
  const isUnknown = subscription === undefined && loading;
  const plan = subscription && getActivePlan({ subscription });
  return { hasVenueAccess: isUnknown ? undefined : (plan?.hasVenueAccess ?? false), plan };
};
