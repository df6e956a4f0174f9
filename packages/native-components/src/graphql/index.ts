import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema.generated";

/**
 * Parses a GraphQL operation or fragment, and derives its types from the API's schema. If several operations
 * need the same fields, put the fields into a string constant, and insert it into each operation.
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
