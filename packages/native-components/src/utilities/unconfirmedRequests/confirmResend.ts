import { alert } from "@quorvale/device";

/**
 * Asks the user whether to send something again that may already have been
 * done. Only for cases that the app can't find out itself.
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
