import { Alert } from "react-native";
import type { ShowAlert } from "./types";

export type { AlertButton, AlertOptions, ShowAlert } from "./types";

export const alert: ShowAlert = Alert.alert;

/** The phone has its alerts at hand. */
export const preloadAlerts = async (): Promise<unknown> => null;
