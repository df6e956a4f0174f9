import type { ErrorLike } from "@apollo/client";
import { GRAPHQL_ERROR_PREFIX } from "./AppClient";
import { REJECTED_WITHOUT_REASON } from "./useSendMutation";

/** Whether the server itself said no to a change. After any other failure it may have been made all the same. */
export const isRejected = (error: ErrorLike): boolean =>
  error.message.startsWith(GRAPHQL_ERROR_PREFIX) || error.message === REJECTED_WITHOUT_REASON;
