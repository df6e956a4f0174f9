/** A failure that nobody needs to hear of. */
export class SilentError extends Error {}

/** What a request under way fails with at the end of its session. Whoever has signed out needn't hear of it. */
export class SessionEndedError extends SilentError {
  override message = "The session ended before the answer came";
}

/** Nobody could tell whether the server did what it was asked for. */
export class OutcomeUnknownError extends Error {
  override message = "The answer got lost";
}
