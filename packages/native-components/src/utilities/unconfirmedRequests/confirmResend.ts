import { alert } from "@quorvale/device";

/** Asks a member whether to send again what may have been done already, when nobody else can tell. */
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
