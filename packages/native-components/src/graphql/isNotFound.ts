import type { ErrorLike } from "@apollo/client";
import { CombinedGraphQLErrors } from "@apollo/client/errors";

/**
 * Whether the server reported that the requested record doesn't exist. After any other error, it may still
 * exist. Connection errors can contain the same words: "Trust anchor for certification path not found".
 */
export const isNotFound = (error: ErrorLike | undefined): boolean =>
  CombinedGraphQLErrors.is(error) &&
  error.errors.some(
    ({ extensions, message }) => !extensions?.isResponseLost && message.includes("not found"),
  );

/**
 * Whether a record that is missing from a response really doesn't exist. After any error except "not found",
 * the record may only have failed to load.
 */
export const isConfirmedMissing = (error: ErrorLike | undefined): boolean => !error || isNotFound(error);
