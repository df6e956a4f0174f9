import codePush from "@code-push-next/react-native-code-push";
import { getMessaging, setBackgroundMessageHandler } from "@react-native-firebase/messaging";
import { hasPushService } from "../pushMessaging/hasPushService";
import { deploymentKey } from "./deploymentKey";

/** Whether the app has rendered since its start. The first render confirms a new over-the-air update. */
let hasRendered = false;

export const markFirstRender = (): void => {
  hasRendered = true;
};

/**
 * Protects a new over-the-air update if its first run is in the background. Call this as soon as the app's
 * script starts, because push messages don't wait for a later handler.
 *
 * An update has to be confirmed during its first run. Otherwise, it counts as failed, and is only installed
 * once more, a day later. Normally, the app confirms the update when it first renders. But on Android, a push
 * message can start the app in the background, where it doesn't render. So this function installs the update
 * again. The next start then counts as its first run.
 *
 * Don't confirm the update here instead. If it crashed during its first render, it could no longer be rolled
 * back.
 */
export const keepUpdatePendingInBackground = (): void => {
  if (!deploymentKey || !hasPushService()) return;
  setBackgroundMessageHandler(getMessaging(), async () => {
    const update = await codePush.getUpdateMetadata();
    if (update?.isFirstRun && !hasRendered) await update.install(codePush.InstallMode.ON_NEXT_RESTART);
  });
};
