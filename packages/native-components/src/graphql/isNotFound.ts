import type { ErrorLike } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";

/** Whether the server answered that the thing asked for doesn't exist. After any other failure it may well exist. */
export const isNotFound = (error: ErrorLike | undefined): boolean =>
  CombinedGraphQLErrors.is(error) && error.message.includes("not found");

/** Whether a record that an answer left out doesn't exist, rather than that it couldn't be loaded. */
export const isConfirmedMissing = (error: ErrorLike | undefined): boolean => !error || isNotFound(error);
