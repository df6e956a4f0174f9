import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type PulseProps = { children?: ReactNode; style: StyleProp<ViewStyle> };

export const MAX_OPACITY = 0.6;
export const MIN_OPACITY = 0.3;
export const PULSE_MS = 700;
