import { Alert } from "react-native";
import type { ShowAlert } from "./types";

export type { AlertButton } from "./types";

export const alert: ShowAlert = Alert.alert;
