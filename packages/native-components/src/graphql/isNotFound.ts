import type { ErrorLike } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";

/** Whether the server reported that the requested record doesn't exist. After any other error, it may still exist. */
export const isNotFound = (error: ErrorLike | undefined): boolean =>
  CombinedGraphQLErrors.is(error) && error.message.includes("not found");

/** Whether a record is missing from a response because it doesn't exist, and not because it couldn't be loaded. */
export const isConfirmedMissing = (error: ErrorLike | undefined): boolean => !error || isNotFound(error);
