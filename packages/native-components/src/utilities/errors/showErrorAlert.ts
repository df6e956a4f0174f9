import type { ErrorLike } from "@apollo/client";
import { type AlertButton, alert } from "@quorvale/device";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";

/** Shows an alert when an action has failed, or when nobody knows whether it has succeeded. */
export const showErrorAlert = (
  error?: ErrorLike,
  title = "Something went wrong",
  // If the server has rejected the request, the connection isn't the problem.
  message = error && isRejected(error) ? undefined : "Please check your connection and try again.",
  buttons?: AlertButton[],
): void => {
  if (error instanceof SilentError) return;
  // A caller that offers to try again waits for the user's choice. If another alert closes this one, that counts as "cancel".
  const onDismiss = buttons?.find(({ style }) => style === "cancel")?.onPress;
  if (error instanceof OutcomeUnknownError) {
    const advice = "We’re not sure if that worked. Please try again. We’ll ask before doing anything twice.";
    alert("We didn’t get a response", advice, buttons, { onDismiss });
  } else alert(title, message, buttons, { onDismiss });
};
