import type { ErrorLike } from "@apollo/client";
import { ServerError } from "@apollo/client/errors";
import { GRAPHQL_ERROR_PREFIX } from "./AppClient";
import { REJECTED_WITHOUT_REASON } from "./useSendMutation";

/**
 * Whether the HTTP status says that the server rejected the request. A proxy may send 408 (request timeout)
 * while the server still works on the request.
 */
const isRejectionStatus = (status: number): boolean => status >= 400 && status < 500 && status !== 408;

/** Whether the server rejected a request. After any other error, a mutation may still have succeeded. */
export const isRejected = (error: ErrorLike): boolean =>
  error.message.startsWith(GRAPHQL_ERROR_PREFIX) ||
  error.message === REJECTED_WITHOUT_REASON ||
  (ServerError.is(error) && isRejectionStatus(error.statusCode));
