import type { ErrorLike } from "@apollo/client";
import { GRAPHQL_ERROR_PREFIX } from "./AppClient";
import { hasRejectionStatus } from "./errors";
import { REJECTED_WITHOUT_REASON } from "./useSendMutation";

/** Whether the server rejected a request. After any other error, a mutation may still have succeeded. */
export const isRejected = (error: ErrorLike): boolean =>
  error.message.startsWith(GRAPHQL_ERROR_PREFIX) ||
  error.message === REJECTED_WITHOUT_REASON ||
  hasRejectionStatus(error);
