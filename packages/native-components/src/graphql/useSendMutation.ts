import type { ErrorLike, OperationVariables, TypedDocumentNode } from "@apollo/client";
import { useMutation } from "@apollo/client/react";

type Result<Data> = { data?: Data | null; error?: ErrorLike };

/** The record that a successful mutation returns. */
type RecordOf<Data> = Exclude<NonNullable<Data[keyof Data]>, false>;

/** The error message for a mutation that the server rejected without giving a reason. */
export const REJECTED_WITHOUT_REASON = "Something went wrong";

export type MutationOutcome<Data> =
  { record: RecordOf<Data>; error?: undefined } | { record?: undefined; error: ErrorLike };

/**
 * Returns the record from a mutation's response, or an error if there is no record. With a record, the
 * mutation has succeeded, even if other parts of the response failed.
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
  /**
   * The names of queries to refetch after the mutation. Only needed for queries that the mutation's response
   * doesn't update.
   */
  refetchQueries?: string[];
  awaitRefetchQueries?: boolean;
  /** Whether a response with both a record and an error counts as a failure. Needed for signing in. */
  requiresCompleteData?: boolean;
};

/**
 * Returns a function that sends a mutation, and whether the mutation is pending. The function takes the
 * variables, and resolves to `{ record }` or `{ error }`.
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
