import type { ErrorLike } from "@apollo/client";
import { type AlertButton, alert } from "@quorvale/device";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";

/** Tells that a press had no effect, or that nobody knows whether it had one. */
export const showErrorAlert = (
  error?: ErrorLike,
  title = "Something went wrong",
  // A refusal has nothing to do with the connection.
  message = error && isRejected(error) ? undefined : "Please check your connection and try again.",
  buttons?: AlertButton[],
): void => {
  if (error instanceof SilentError) return;
  // Whoever offers to try again has to hear when the next alert closes this one.
  const onDismiss = buttons?.find(({ style }) => style === "cancel")?.onPress;
  if (error instanceof OutcomeUnknownError) {
    const advice =
      "We don’t know whether it worked. Please try again: nothing is done twice unless you say so.";
    alert("No answer came", advice, buttons, { onDismiss });
  } else alert(title, message, buttons, { onDismiss });
};
