import { subscribeToForeground } from "@quorvale/hooks";
import { Alert, AppState } from "react-native";
import { platform } from "../platform";
import { getOnDismiss } from "./getOnDismiss";
import type { ShowAlert } from "./types";

export type { AlertButton } from "./types";

/**
 * Android cuts off a title after two lines, which hold at least this many letters. A longer title moves to the start of the
 * message.
 */
const MAX_TITLE_LENGTH = 45;

export const alert: ShowAlert = (title, message, buttons, options) => {
  const isTooLong = platform === "android" && title.length > MAX_TITLE_LENGTH;
  const [heading, text] = isTooLong ? ["", [title, message].filter(Boolean).join("\n\n")] : [title, message];
  const show = () =>
    Alert.alert(heading, text, buttons, { ...options, onDismiss: getOnDismiss(buttons, options) });
  if (AppState.currentState !== "background") return show();
  // An alert that opens while the phone is locked or another app is in front is lost without notice. So it waits until the app is
  // back in the foreground.
  const unsubscribe = subscribeToForeground(() => {
    unsubscribe();
    show();
  });
};
