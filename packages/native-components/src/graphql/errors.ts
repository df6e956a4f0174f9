/** An error that isn't shown to the user. */
export class SilentError extends Error {}

/**
 * The error of requests that are still in flight when the user signs out. It isn't shown, because the user no longer needs to
 * know about them.
 */
export class SessionEndedError extends SilentError {
  override message = "The session ended before the response arrived";
}

/** The error of a request that got no response, if the app can't find out whether the server has processed it. */
export class OutcomeUnknownError extends Error {
  override message = "The response was lost, so the request may or may not have succeeded";
}
