import { ServerError } from "@apollo/client/errors";

/**
 * Whether the HTTP status of the response says that the server rejected the request. A proxy may send 408
 * (request timeout) while the server still works on the request.
 */
export const hasRejectionStatus = (error: unknown): boolean =>
  ServerError.is(error) && error.statusCode >= 400 && error.statusCode < 500 && error.statusCode !== 408;

/** An error that isn't shown to the user. */
export class SilentError extends Error {}

/**
 * The error of requests that are in flight when the user signs out. It isn't shown, because the user no
 * longer needs their results.
 */
export class SessionEndedError extends SilentError {
  override message = "The session ended before the response arrived";
}

/**
 * The error of a request that may or may not have succeeded. Its response was lost, and the app couldn't find
 * out the outcome.
 */
export class OutcomeUnknownError extends Error {
  override message = "The response was lost, so the request may or may not have succeeded";
}
