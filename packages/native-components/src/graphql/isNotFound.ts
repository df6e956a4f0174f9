import type { ErrorLike } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";

/**
 * Whether the server reported that the requested record doesn't exist. After any other error, it may still
 * exist.
 */
export const isNotFound = (error: ErrorLike | undefined): boolean =>
  CombinedGraphQLErrors.is(error) && error.message.includes("not found");

/**
 * Whether a record that is missing from a response really doesn't exist. After any error except "not found",
 * the record may only have failed to load.
 */
export const isConfirmedMissing = (error: ErrorLike | undefined): boolean => !error || isNotFound(error);
