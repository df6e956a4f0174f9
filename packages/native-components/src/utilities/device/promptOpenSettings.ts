import { alert, crashReports, urlOpener } from "@quorvale/device";

/**
 * Tells the user which permission is missing, and offers to open the phone's settings. After the user has denied a
 * permission, the phone doesn't show its own prompt again.
 */
export const promptOpenSettings = (title: string, message: string): void =>
  alert(title, message, [
    { text: "Not Now", style: "cancel" },
    { text: "Open Settings", onPress: () => urlOpener.open("app-settings:").catch(crashReports.report) },
  ]);
