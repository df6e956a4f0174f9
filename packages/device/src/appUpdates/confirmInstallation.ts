import { alert } from "../alerts";

/** Asks the user whether to install the available update. */
export const confirmInstallation = (): Promise<boolean> =>
  new Promise((resolve) =>
    alert(
      "Update available",
      "An update is available. Would you like to install it?",
      [
        { text: "Ignore", onPress: () => resolve(false) },
        { text: "Install", onPress: () => resolve(true) },
      ],
      { onDismiss: () => resolve(false) },
    ),
  );
