import type { ErrorLike } from "@apollo/client";
import { type AlertButton, alert } from "@quorvale/device";
import { isRefused, SessionEnded } from "../../graphql";

/** Tells that a press had no effect. Whoever has been signed out since needn't hear of it. */
export const tellFailure = (
  error?: ErrorLike,
  title = "Something went wrong",
  // A refusal has nothing to do with the connection.
  message = error && isRefused(error) ? undefined : "Please check your connection and try again.",
  buttons?: AlertButton[],
): void => {
  if (!(error instanceof SessionEnded)) alert(title, message, buttons);
};
