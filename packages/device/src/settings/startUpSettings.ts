import type { PlatformName } from "../platform/types";
import type { Settings } from "./table";

/** What the page that serves the app may set before the app's own code runs. Only the sandbox's page does. */
type StartUpSettings = Partial<Settings> & { platform?: PlatformName; isPhoneSimulated?: boolean };

declare global {
  var quorvaleSettings: StartUpSettings | undefined;
}

export const startUpSettings: StartUpSettings = globalThis.quorvaleSettings ?? {};
