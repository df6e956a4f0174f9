import { platform } from "../platform";
import { recordCall } from "../simulator";
import { showAlertDialog } from "./AlertDialog";
import type { AlertButton, ShowAlert } from "./types";

export type { AlertButton } from "./types";

const okButton: AlertButton = { text: "OK" };

let dismissLastAlert = () => {};

/**
 * Shows an alert. Don't load the dialog's code on demand, because an alert may have to report a lost
 * connection.
 */
export const alert: ShowAlert = (title, message, buttons, options) => {
  recordCall("alerts", "show", { title, message });
  if (platform === "android") dismissLastAlert();
  dismissLastAlert = showAlertDialog({
    title,
    message,
    buttons: buttons?.length ? buttons : [okButton],
    options,
  });
};
