import { alert, crashReports, urlOpener } from "@quorvale/device";

/**
 * Tells the user which permission is missing, and offers to open the phone's settings. The phone doesn't show
 * its own prompt again after the user has denied a permission.
 */
export const promptOpenSettings = (title: string, message: string): void =>
  alert(title, message, [
    { text: "Not Now", style: "cancel" },
    { text: "Open Settings", onPress: () => urlOpener.open("app-settings:").catch(crashReports.report) },
  ]);
