import type { AlertButton, ShowAlert } from "./types";

export type { AlertButton, AlertOptions, ShowAlert } from "./types";

const okay: AlertButton = { text: "OK" };

/** Starting the app doesn't wait for the drawing. */
const loadDialog = () => import("./AlertDialog");

/** Loads the drawing while there is a connection: the first alert may have to tell that it is gone. */
export const preloadAlerts = (): Promise<unknown> =>
  // What fails now is tried again by the first alert.
  loadDialog().catch(() => null);

export const alert: ShowAlert = (title, message, buttons, options) => {
  void loadDialog().then(({ showAlertDialog }) =>
    showAlertDialog({ title, message, buttons: buttons?.length ? buttons : [okay], options }),
  );
};
