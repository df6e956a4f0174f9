import type { ErrorLike } from "@apollo/client";
import { type AlertButton, alert } from "@quorvale/device";
import { isRejected, OutcomeUnknownError, SilentError } from "../../graphql";

/**
 * Returns the texts of the alert for an action that has failed, or may have failed. Returns null if the user
 * shouldn't see an alert.
 */
export const getErrorTexts = (
  error?: ErrorLike,
  title = "Something went wrong",
  // The connection isn't the problem if the server has rejected the request.
  message = error && isRejected(error) ? undefined : "Please check your connection and try again.",
) => {
  if (error instanceof SilentError) return null;
  if (!(error instanceof OutcomeUnknownError)) return { messageText: message, titleText: title };
  return {
    messageText: "We’re not sure if that worked. Please try again. We’ll ask before doing anything twice.",
    titleText: "We didn’t get a response",
  };
};

/** Tells the user that an action has failed, or may have failed. */
export const showErrorAlert = (
  error?: ErrorLike,
  title?: string,
  message?: string,
  buttons?: AlertButton[],
): void => {
  const texts = getErrorTexts(error, title, message);
  if (!texts) return;
  // Another alert may close this one before the user has tapped a button. That counts as "cancel". Otherwise,
  // a caller that waits for the user's choice would wait forever.
  const onDismiss = buttons?.find(({ style }) => style === "cancel")?.onPress;
  alert(texts.titleText, texts.messageText, buttons, { onDismiss });
};
