import { platform } from "../platform";
import { recordCall } from "../simulator";
import { showAlertDialog } from "./AlertDialog";
import type { AlertButton, ShowAlert } from "./types";

export type { AlertButton } from "./types";

const okay: AlertButton = { text: "OK" };

let dismissLast = () => {};

/** Its drawing is there from the start: an alert may have to tell that the connection is gone. */
export const alert: ShowAlert = (title, message, buttons, options) => {
  recordCall("alerts", "show", { title, message });
  if (platform === "android") dismissLast();
  dismissLast = showAlertDialog({ title, message, buttons: buttons?.length ? buttons : [okay], options });
};
