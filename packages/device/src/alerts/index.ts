import { subscribeToForeground } from "@quorvale/hooks";
import { Alert, AppState } from "react-native";
import { platform } from "../platform";
import { getOnDismiss } from "./getOnDismiss";
import type { ShowAlert } from "./types";

export type { AlertButton } from "./types";

/** Android cuts a title off after two lines, which surely hold as many letters. A longer one begins the message. */
const MAX_TITLE_LENGTH = 45;

export const alert: ShowAlert = (title, message, buttons, options) => {
  const isTooLong = platform === "android" && title.length > MAX_TITLE_LENGTH;
  const [heading, text] = isTooLong ? ["", [title, message].filter(Boolean).join("\n\n")] : [title, message];
  const show = () =>
    Alert.alert(heading, text, buttons, { ...options, onDismiss: getOnDismiss(buttons, options) });
  if (AppState.currentState !== "background") return show();
  // While the phone is locked, or another app is in front, an alert gets lost, and nobody hears of it.
  const unsubscribe = subscribeToForeground(() => {
    unsubscribe();
    show();
  });
};
