import type { TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect } from "react";
import { isMissing } from "../../graphql";
import { useLastAnswer } from "../useLastAnswer";

const RETRY_INTERVAL = 15_000;

type OwnerQuery<Owner> = TypedDocumentNode<
  { userByPhoneNumber: Owner | null },
  { input: { phoneNumber: string } }
>;

/**
 * The member whose phone number it is; null when nobody has it. Undefined as long as the server hasn't said so: what fails
 * is looked up again.
 */
export const useNumberOwner = <Owner>(
  query: OwnerQuery<Owner>,
  phoneNumber: string,
): Owner | null | undefined => {
  const { data, error, loading, refetch } = useQuery(query, {
    fetchPolicy: "cache-first",
    variables: { input: { phoneNumber } },
  });
  const { answer, hasFailed } = useLastAnswer(!loading && isMissing(error) ? data : undefined, {
    filters: phoneNumber,
    loading,
  });
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setInterval(() => void refetch(), RETRY_INTERVAL);
    return () => clearInterval(timer);
  }, [hasFailed, refetch]);
  return answer?.userByPhoneNumber;
};
