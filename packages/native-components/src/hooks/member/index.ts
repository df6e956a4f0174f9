import type { TypedDocumentNode } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { useSelector } from "react-redux";
import type { RootState } from "../../reduxStore";

/** The id of the signed-in member; null for a guest. */
export const useAuthorizedUserId = () => useSelector(({ user }: RootState) => user.authorizedUserId);

/** Asks about the signed-in member. For a guest nothing is asked. */
export const useMemberQuery = <Data>(
  query: TypedDocumentNode<Data, { input: { id: number } }>,
  options?: {
    context?: { needsServer?: true };
    fetchPolicy?: "cache-first" | "network-only";
  },
) => {
  const id = useAuthorizedUserId();
  return useQuery(query, id == null ? skipToken : { ...options, variables: { input: { id } } });
};
