import { Alert, AppState } from "react-native";
import { platform } from "../platform";
import { getOnDismiss } from "./getOnDismiss";
import type { ShowAlert } from "./types";

export type { AlertButton } from "./types";

const whenInFront = (show: () => void): void => {
  const listener = AppState.addEventListener("change", (state) => {
    if (state !== "active") return;
    listener.remove();
    show();
  });
};

export const alert: ShowAlert = (title, message, buttons, options) => {
  const show = () =>
    Alert.alert(title, message, buttons, { ...options, onDismiss: getOnDismiss(buttons, options) });
  // While another app is in front, Android drops an alert, and nobody hears of it.
  if (platform === "android" && AppState.currentState === "background") whenInFront(show);
  else show();
};
