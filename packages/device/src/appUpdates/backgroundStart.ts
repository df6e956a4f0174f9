import codePush from "@code-push-next/react-native-code-push";
import { getMessaging, setBackgroundMessageHandler } from "@react-native-firebase/messaging";
import { hasPushService } from "../pushMessaging/hasPushService";
import { deploymentKey } from "./deploymentKey";

/** Whether the app has drawn since it started, which confirms a new update. */
let hasRendered = false;

export const markFirstRender = (): void => {
  hasRendered = true;
};

/**
 * A push message starts a closed Android app without a screen. A new update that says nothing in such a start counts as failed
 * at the next one, and never comes again. Confirmed, it could no longer be taken back if it crashes when it first draws. So it
 * is left as if it had not run yet. The phones' script calls this when it starts, as the message doesn't wait for longer.
 */
export const keepUpdatePendingInBackground = (): void => {
  if (!deploymentKey || !hasPushService()) return;
  setBackgroundMessageHandler(getMessaging(), async () => {
    const update = await codePush.getUpdateMetadata();
    if (update?.isFirstRun && !hasRendered) await update.install(codePush.InstallMode.ON_NEXT_RESTART);
  });
};
