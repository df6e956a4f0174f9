import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

/** Milliseconds. */
export const SLIDE_DURATION_MS = 250;

export type SlidingModalProps = {
  "aria-label": string;
  /** What fades in behind the sheet. */
  backdrop: ReactNode;
  children: ReactNode;
  isVisible: boolean;
  onRequestClose: () => void;
  /** That of the sheet. */
  style: StyleProp<ViewStyle>;
};
