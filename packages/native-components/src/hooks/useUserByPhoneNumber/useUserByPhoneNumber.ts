import type { TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { isConfirmedMissing } from "../../graphql";
import { useRetainedData } from "../useRetainedData";
import { retryWithSharedTimer } from "./retryWithSharedTimer";

type UserByPhoneNumberQuery<Owner> = TypedDocumentNode<
  { userByPhoneNumber: Owner | null },
  { input: { phoneNumber: string } }
>;

/**
 * Returns the member with the given phone number, or null if there is none. Returns undefined until the
 * server has responded. A failed lookup is retried.
 */
export const useUserByPhoneNumber = <Owner>(
  query: UserByPhoneNumberQuery<Owner>,
  phoneNumber: string,
): Owner | null | undefined => {
  const { data, error, loading, refetch } = useQuery(query, {
    fetchPolicy: "cache-first",
    variables: { input: { phoneNumber } },
  });
  const { retained, hasFailed } = useRetainedData(!loading && isConfirmedMissing(error) ? data : undefined, {
    filters: phoneNumber,
    loading,
  });
  const refetchAfterError = useEffectEvent(() => {
    if (hasFailed) void refetch();
  });
  const isUnknown = retained === undefined;
  useEffect(() => (isUnknown ? retryWithSharedTimer(() => refetchAfterError()) : undefined), [isUnknown]);
  return retained?.userByPhoneNumber;
};
