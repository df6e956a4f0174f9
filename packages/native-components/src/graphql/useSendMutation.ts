import type { ErrorLike, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";

type Result<Data> = { data?: Data | null; error?: ErrorLike };

/** What the mutation's root field holds when it did its work. */
type RecordOf<Data> = Exclude<NonNullable<Data[keyof Data]>, false>;

/** The message of the error when the server gives no reason why it didn't do the work. */
export const REJECTED_WITHOUT_REASON = "Something went wrong";

export type MutationOutcome<Data> =
  { record: RecordOf<Data>; error?: undefined } | { record?: undefined; error: ErrorLike };

/**
 * Reads the answer to a mutation. A record means that the work was done, even when other parts of the answer failed.
 * Without one there always is an error.
 */
export const getMutationOutcome = <Data extends object>(
  { data, error }: Result<Data>,
  requiresCompleteData = false,
): MutationOutcome<Data> => {
  const [record] = Object.values(data ?? {}) as (Data[keyof Data] | undefined)[];
  if (error && requiresCompleteData) return { error };
  if (record != null && record !== false) return { record: record as RecordOf<Data> };
  return { error: error ?? new Error(REJECTED_WITHOUT_REASON) };
};

type Options = {
  /** The names of the queries that the record doesn't bring up to date. */
  refetchQueries?: string[];
  awaitRefetchQueries?: boolean;
  /** For sign-in, where half an answer is none. */
  requiresCompleteData?: boolean;
};

/**
 * The way to send a mutation. `const [save, isSaving] = useSendMutation(saveMutation)` gives a function that takes the
 * variables and hands back `{ record }` or `{ error }`.
 */
export const useSendMutation = <Data extends object, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  { requiresCompleteData, ...options }: Options = {},
) => {
  const [mutate, { loading }] = useMutation(mutation, options);
  const send = async (variables: Variables): Promise<MutationOutcome<Data>> =>
    getMutationOutcome(await mutate({ variables }), requiresCompleteData);
  return [send, loading] as const;
};
