import type { ErrorLike } from "@apollo/client";
import { GRAPHQL_ERROR } from "./AppClient";
import { REFUSED_WITHOUT_REASON } from "./useSendMutation";

/** Whether the server itself said no to a change. After any other failure it may have been made all the same. */
export const isRefused = (error: ErrorLike): boolean =>
  error.message.startsWith(GRAPHQL_ERROR) || error.message === REFUSED_WITHOUT_REASON;
