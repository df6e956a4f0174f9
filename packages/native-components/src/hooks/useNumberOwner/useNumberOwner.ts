import type { TypedDocumentNode } from "@apollo/client";
import { useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent } from "react";
import { isMissing } from "../../graphql";
import { useLastAnswer } from "../useLastAnswer";
import { repeatTogether } from "./repeatTogether";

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
  const askAgain = useEffectEvent(() => {
    if (hasFailed) void refetch();
  });
  const isUnanswered = answer === undefined;
  useEffect(() => (isUnanswered ? repeatTogether(() => askAgain()) : undefined), [isUnanswered]);
  return answer?.userByPhoneNumber;
};
