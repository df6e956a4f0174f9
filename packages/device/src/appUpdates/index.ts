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
    codePush.sync({ deploymentKey, mandatoryInstallMode }).catch(() => undefined);
  }, []);
  return null;
};
