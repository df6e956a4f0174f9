import type { ErrorLike } from "@apollo/client";
import { type AlertButton, alert } from "@quorvale/device";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";

/** Tells the user that an action has failed, or may have failed. */
export const showErrorAlert = (
  error?: ErrorLike,
  title = "Something went wrong",
  // The connection isn't the problem if the server has rejected the request.
  message = error && isRejected(error) ? undefined : "Please check your connection and try again.",
  buttons?: AlertButton[],
): void => {
  if (error instanceof SilentError) return;
  // Another alert may close this one before the user has tapped a button. That counts as "cancel". Otherwise,
  // a caller that waits for the user's choice would wait forever.
  const onDismiss = buttons?.find(({ style }) => style === "cancel")?.onPress;
  if (error instanceof OutcomeUnknownError) {
    const advice = "We’re not sure if that worked. Please try again. We’ll ask before doing anything twice.";
    alert("We didn’t get a response", advice, buttons, { onDismiss });
  } else alert(title, message, buttons, { onDismiss });
};
