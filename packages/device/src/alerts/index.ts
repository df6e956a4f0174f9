import { subscribeToForeground } from "@quorvale/hooks";
import { Alert, AppState } from "react-native";
import { platform } from "../platform";
import { getOnDismiss } from "./getOnDismiss";
import type { ShowAlert } from "./types";

export type { AlertButton } from "./types";

/**
 * Maximum number of letters in the title of an alert on Android. This many always fit on two lines, after which Android cuts off
 * the title. A longer title is shown at the start of the message instead.
 */
const MAX_TITLE_LENGTH = 45;

export const alert: ShowAlert = (title, message, buttons, options) => {
  const isTooLong = platform === "android" && title.length > MAX_TITLE_LENGTH;
  const [heading, text] = isTooLong ? ["", [title, message].filter(Boolean).join("\n\n")] : [title, message];
  const show = () =>
    Alert.alert(heading, text, buttons, { ...options, onDismiss: getOnDismiss(buttons, options) });
  if (AppState.currentState !== "background") return show();
  // While the phone is locked or another app is in front, a new alert would silently get lost. So it waits until the app is back
  // in the foreground.
  const unsubscribe = subscribeToForeground(() => {
    unsubscribe();
    show();
  });
};
