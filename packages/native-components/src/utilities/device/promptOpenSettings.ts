import { alert, crashReports, urlOpener } from "@quorvale/device";

/** Tells what the phone refuses to the app, and leads to its settings: it doesn't ask a second time. */
export const promptOpenSettings = (title: string, message: string): void =>
  alert(title, message, [
    { text: "Not Now", style: "cancel" },
    { text: "Open Settings", onPress: () => urlOpener.open("app-settings:").catch(crashReports.report) },
  ]);
