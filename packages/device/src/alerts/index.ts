import { subscribeToForeground } from "@quorvale/hooks";
import { Alert, AppState } from "react-native";
import { platform } from "../platform";
import { getOnDismiss } from "./getOnDismiss";
import type { ShowAlert } from "./types";

export type { AlertButton } from "./types";

/**
 * Maximum length of an alert's title on Android, which cuts off titles after two lines. 45 letters always
 * fit. A longer title is shown at the start of the message instead.
 */
const MAX_TITLE_LENGTH = 45;

export const alert: ShowAlert = (title, message, buttons, options) => {
  const isTooLong = platform === "android" && title.length > MAX_TITLE_LENGTH;
  const [heading, text] = isTooLong ? ["", [title, message].filter(Boolean).join("\n\n")] : [title, message];
  const show = () =>
    Alert.alert(heading, text, buttons, { ...options, onDismiss: getOnDismiss(buttons, options) });
  if (AppState.currentState !== "background") return show();
  // The app is in the background, where a new alert would get lost. So show the alert when the app returns to
  // the foreground.
  const unsubscribe = subscribeToForeground(() => {
    unsubscribe();
    show();
  });
};
