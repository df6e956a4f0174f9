import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema.generated";

/**
 * Turns the text of an operation or fragment into its document, typed by the API's schema. A widget's selection,
 * kept as a text constant, may be spliced into the text of the query that hosts it.
 */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
}>();

export type { FragmentOf, ResultOf, VariablesOf } from "gql.tada";
export { AppClient, GRAPHQL_ERROR } from "./AppClient";
export { apolloCache, mergeArray } from "./apolloCache";
export { AnswerLost, SessionEnded, SilentFailure } from "./failures";
export { fromServer } from "./fromServer";
export { generateFetchMore } from "./generateFetchMore";
export { generateKeyExtractor } from "./generateKeyExtractor";
export { isMissing, isNotFound } from "./isNotFound";
export { isRefused } from "./isRefused";
export { addArrays } from "./mergeRows";
export { retryQueries } from "./retryQueries";
export { useAskServer } from "./useAskServer";
export { type Outcome, REFUSED_WITHOUT_REASON, useSendMutation } from "./useSendMutation";
