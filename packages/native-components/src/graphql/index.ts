import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema.generated";

/**
 * Parses the text of an operation or a fragment and types it by the API's schema. The fields that a widget needs can be a string
 * constant, which other operations insert into their own text.
 */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
}>();

export type { FragmentOf, ResultOf, VariablesOf } from "gql.tada";
export { AppClient, GRAPHQL_ERROR_PREFIX } from "./AppClient";
export { apolloCache, mergeArray } from "./apolloCache";
export { OutcomeUnknownError, SessionEndedError, SilentError } from "./errors";
export { generateFetchMore } from "./generateFetchMore";
export { generateKeyExtractor } from "./generateKeyExtractor";
export { isConfirmedMissing, isNotFound } from "./isNotFound";
export { isRejected } from "./isRejected";
export { addArrays } from "./mergeRows";
export { networkOnly } from "./networkOnly";
export { refetchFailedQueries } from "./refetchFailedQueries";
export { type MutationOutcome, REJECTED_WITHOUT_REASON, useSendMutation } from "./useSendMutation";
export { useServerQuery } from "./useServerQuery";
