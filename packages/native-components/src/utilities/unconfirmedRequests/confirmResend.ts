import { alert } from "@quorvale/device";

/**
 * Asks the user whether to send a request although an earlier one may have succeeded. Only use this prompt if
 * the app can't decide by itself.
 */
export const confirmResend = (title: string, message: string, resendText: string): Promise<boolean> =>
  new Promise((resolve) =>
    alert(
      title,
      message,
      [
        { onPress: () => resolve(false), style: "cancel", text: "Not Now" },
        { onPress: () => resolve(true), text: resendText },
      ],
      { cancelable: false, onDismiss: () => resolve(false) },
    ),
  );
