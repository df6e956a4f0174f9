import codePush, { type LocalPackage, type RemotePackage } from "@code-push-next/react-native-code-push";
import { useEffect } from "react";
import { platform } from "../platform";
import { settings } from "../settings";
import type { AppPackage, AppUpdatesComponent, AppUpdatesService } from "./types";

/** A build without a key takes no updates. */
const deploymentKey = platform === "ios" ? settings.CODE_PUSH_KEY_IOS : settings.CODE_PUSH_KEY_ANDROID;

const toAppPackage = (update: LocalPackage | RemotePackage | null): AppPackage | null =>
  update && {
    hash: update.packageHash,
    label: update.label,
    deploymentKey: update.deploymentKey,
    description: update.description,
  };

export const appUpdates: AppUpdatesService = {
  checkForUpdate: async () =>
    deploymentKey ? toAppPackage(await codePush.checkForUpdate(deploymentKey)) : null,
  install: async () => {
    if (!deploymentKey) return;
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
    // Without a network the app goes on with the code that it has.
    if (deploymentKey) codePush.sync({ deploymentKey }).catch(() => undefined);
  }, []);
  return null;
};
