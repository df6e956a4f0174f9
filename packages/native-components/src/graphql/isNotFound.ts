import type { ErrorLike } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";

/** Whether the server answered that the thing asked for doesn't exist. After any other failure it may well exist. */
export const isNotFound = (error: ErrorLike | undefined): boolean =>
  CombinedGraphQLErrors.is(error) && error.message.includes("not found");
