import codePush from "@code-push-next/react-native-code-push";
import { getMessaging, setBackgroundMessageHandler } from "@react-native-firebase/messaging";
import { hasPushService } from "../pushMessaging/hasPushService";
import { deploymentKey } from "./deploymentKey";

/**
 * A push message starts a closed Android app without a screen. An update that says nothing in two such starts would count as
 * failed and never come again. The phones' script calls this when it starts, as the message doesn't wait for longer.
 */
export const confirmUpdatesWithoutScreen = (): void => {
  if (deploymentKey && hasPushService()) {
    setBackgroundMessageHandler(getMessaging(), () => codePush.notifyAppReady());
  }
};
