import codePush from "@code-push-next/react-native-code-push";
import { getMessaging, setBackgroundMessageHandler } from "@react-native-firebase/messaging";
import { hasPushService } from "../pushMessaging/hasPushService";
import { deploymentKey } from "./deploymentKey";

/** Whether the app has rendered since it started. The first render confirms a new update. */
let hasRendered = false;

export const markFirstRender = (): void => {
  hasRendered = true;
};

/**
 * Keeps a new update pending when a push message starts the closed Android app without a screen.
 *
 * An update that isn't confirmed during its first run counts as failed at the next start, and is never installed again. If it
 * were confirmed here, it could no longer be rolled back when its first render crashes. So it is installed again, as if it hadn't
 * run yet.
 *
 * Call this when the app's script starts, because the push message doesn't wait for a handler that is set later.
 */
export const keepUpdatePendingInBackground = (): void => {
  if (!deploymentKey || !hasPushService()) return;
  setBackgroundMessageHandler(getMessaging(), async () => {
    const update = await codePush.getUpdateMetadata();
    if (update?.isFirstRun && !hasRendered) await update.install(codePush.InstallMode.ON_NEXT_RESTART);
  });
};
