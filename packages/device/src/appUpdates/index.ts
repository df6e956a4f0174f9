import codePush, { type LocalPackage, type RemotePackage } from "@code-push-next/react-native-code-push";
import { useEffect } from "react";
import { markFirstRender } from "./backgroundStart";
import { confirmInstallation } from "./confirmInstallation";
import { deploymentKey } from "./deploymentKey";
import type { AppPackage, AppUpdatesComponent, AppUpdatesService } from "./types";

const toAppPackage = (update: LocalPackage | RemotePackage | null): AppPackage | null =>
  update && {
    hash: update.packageHash,
    label: update.label,
    deploymentKey: update.deploymentKey,
    description: update.description,
  };

/**
 * Returns the downloaded update that the app uses from its next start on. The library's own functions
 * `checkForUpdate` and `sync` treat it as installed.
 */
const getPendingUpdate = () => codePush.getUpdateMetadata(codePush.UpdateState.PENDING);

/**
 * Tries a failed update once more after a day. An update also counts as failed if the user closes the app
 * during the update's first run.
 */
const rollbackRetryOptions = { delayInHours: 24, maxRetryAttempts: 1 };

export const appUpdates: AppUpdatesService = {
  checkForUpdate: async () =>
    deploymentKey
      ? toAppPackage((await getPendingUpdate()) ?? (await codePush.checkForUpdate(deploymentKey)))
      : null,
  install: async () => {
    if (!deploymentKey) return;
    if (await getPendingUpdate()) {
      if (await confirmInstallation()) codePush.restartApp();
      return;
    }
    await codePush.sync({
      deploymentKey,
      installMode: codePush.InstallMode.IMMEDIATE,
      rollbackRetryOptions,
      updateDialog: true,
    });
  },
  getRunningPackage: async () => toAppPackage(await codePush.getUpdateMetadata()),
};

export const AppUpdates: AppUpdatesComponent = () => {
  useEffect(() => {
    if (!deploymentKey) return;
    markFirstRender();
    // Install mandatory updates at the next start. By default, they restart the app as soon as they are
    // downloaded, which would interrupt the user.
    const mandatoryInstallMode = codePush.InstallMode.ON_NEXT_RESTART;
    // Ignore errors. Without a network, for example, the app continues with its current code.
    codePush.sync({ deploymentKey, mandatoryInstallMode, rollbackRetryOptions }).catch(() => undefined);
  }, []);
  return null;
};
