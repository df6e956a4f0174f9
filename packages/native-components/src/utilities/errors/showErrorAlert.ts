import type { ErrorLike } from "@apollo/client";
import { type AlertButton, alert } from "@quorvale/device";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";

/** Tells the user that an action has failed, or that the app doesn't know whether it has succeeded. */
export const showErrorAlert = (
  error?: ErrorLike,
  title = "Something went wrong",
  // If the server has rejected the request, the user's connection isn't the problem.
  message = error && isRejected(error) ? undefined : "Please check your connection and try again.",
  buttons?: AlertButton[],
): void => {
  if (error instanceof SilentError) return;
  // If the alert has a "cancel" button, the caller waits for the user's choice. Another alert may close this one before the user
  // has chosen. That counts as "cancel", so that the caller doesn't wait forever.
  const onDismiss = buttons?.find(({ style }) => style === "cancel")?.onPress;
  if (error instanceof OutcomeUnknownError) {
    const advice = "We’re not sure if that worked. Please try again. We’ll ask before doing anything twice.";
    alert("We didn’t get a response", advice, buttons, { onDismiss });
  } else alert(title, message, buttons, { onDismiss });
};
