import codePush from "@code-push-next/react-native-code-push";
import { getMessaging, setBackgroundMessageHandler } from "@react-native-firebase/messaging";
import { hasPushService } from "../pushMessaging/hasPushService";
import { deploymentKey } from "./deploymentKey";

/** Whether the app has rendered since it started. Its first render confirms a new over-the-air update. */
let hasRendered = false;

export const markFirstRender = (): void => {
  hasRendered = true;
};

/**
 * Keeps a new over-the-air update pending if a push message starts the closed Android app in the background.
 *
 * An update has to be confirmed during its first run. Otherwise, it counts as failed at the next start, and is never installed
 * again. Normally, the app confirms the update when it first renders, but in the background it doesn't render. Confirming the
 * update anyway would be unsafe, because an update that crashes during its first render could then no longer be rolled back.
 * Instead, this function installs the update once more, so that the next start counts as its first run.
 *
 * Call this as soon as the app's script starts, because a push message doesn't wait for a handler that is set later.
 */
export const keepUpdatePendingInBackground = (): void => {
  if (!deploymentKey || !hasPushService()) return;
  setBackgroundMessageHandler(getMessaging(), async () => {
    const update = await codePush.getUpdateMetadata();
    if (update?.isFirstRun && !hasRendered) await update.install(codePush.InstallMode.ON_NEXT_RESTART);
  });
};
