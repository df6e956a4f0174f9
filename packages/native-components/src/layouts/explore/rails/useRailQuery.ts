import type { OperationVariables, TypedDocumentNode, WatchQueryFetchPolicy } from "@apollo/client";
import { skipToken, useQuery } from "@apollo/client/react";
import { useDeferredValue } from "react";
import { useSettled } from "../../../components/sequence";
import { useLastAnswer } from "../../../hooks/useLastAnswer";

type Options<Input> = {
  input: Input;
  isSkipped?: boolean;
  nextFetchPolicy?: WatchQueryFetchPolicy;
};

/** What a rail of the first screen shows. It keeps its cards while it asks again from a later time or another place. */
export const useRailQuery = <Data, Input>(
  query: TypedDocumentNode<Data, { input: Input } & OperationVariables>,
  { input, isSkipped = false, nextFetchPolicy }: Options<Input>,
): Data | undefined => {
  const { data, loading } = useQuery(
    query,
    isSkipped ? skipToken : { nextFetchPolicy, variables: { input } },
  );
  const answer = useLastAnswer(data as Data | undefined, "");
  // An answer comes while people scroll, so its cards are drawn bit by bit, in between the frames.
  const drawn = useDeferredValue(answer);
  useSettled(isSkipped || (drawn === answer && (!loading || answer !== undefined)));
  return isSkipped ? undefined : drawn;
};
