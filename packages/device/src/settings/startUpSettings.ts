import type { PlatformName } from "../platform/types";
import type { Settings } from "./table";

/** Settings that the HTML page can define before the app's code runs. Only the sandbox's page does so. */
type StartUpSettings = Partial<Settings> & { platform?: PlatformName; isPhoneSimulated?: boolean };

declare global {
  var quorvaleSettings: StartUpSettings | undefined;
}

export const startUpSettings: StartUpSettings = globalThis.quorvaleSettings ?? {};
