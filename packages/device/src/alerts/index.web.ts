import type { AlertButton, ShowAlert } from "./types";

export type { AlertButton, AlertOptions, ShowAlert } from "./types";

const okay: AlertButton = { text: "OK" };

/** Loads the drawing on the first alert, so that starting the app doesn't wait for it. */
export const alert: ShowAlert = (title, message, buttons, options) => {
  void import("./AlertDialog").then(({ showAlertDialog }) =>
    showAlertDialog({ title, message, buttons: buttons?.length ? buttons : [okay], options }),
  );
};
