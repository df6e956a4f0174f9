import type { GetInstallationId } from "./types";

const KEY = "installationId";

let installationId: string | undefined;

/**
 * Returns the installation's id. A browser counts as one installation, and keeps the id in its local storage.
 * Unit tests have no local storage.
 */
export const getInstallationId: GetInstallationId = async () => {
  installationId ??= globalThis.localStorage?.getItem(KEY) ?? crypto.randomUUID();
  globalThis.localStorage?.setItem(KEY, installationId);
  return installationId;
};
