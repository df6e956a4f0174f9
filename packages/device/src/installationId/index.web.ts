import type { GetInstallationId } from "./types";

const KEY = "installationId";

let installationId: string | undefined;

/**
 * Returns the installation's id. In the browser, an installation is what one browser stores for the page. Unit tests store
 * nothing.
 */
export const getInstallationId: GetInstallationId = async () => {
  installationId ??= globalThis.localStorage?.getItem(KEY) ?? crypto.randomUUID();
  globalThis.localStorage?.setItem(KEY, installationId);
  return installationId;
};
