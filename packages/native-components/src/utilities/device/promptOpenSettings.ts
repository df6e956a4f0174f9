import { alert, crashReports, urlOpener } from "@quorvale/device";

/**
 * Explains which permission is missing, and offers to open the phone's settings, because the phone doesn't show its own
 * permission prompt a second time.
 */
export const promptOpenSettings = (title: string, message: string): void =>
  alert(title, message, [
    { text: "Not Now", style: "cancel" },
    { text: "Open Settings", onPress: () => urlOpener.open("app-settings:").catch(crashReports.report) },
  ]);
