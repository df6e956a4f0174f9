import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export const SLIDE_DURATION_MS = 250;

export type SlidingModalProps = {
  "aria-label": string;
  /** The area behind the sheet, which fades in. */
  backdrop: ReactNode;
  children: ReactNode;
  isVisible: boolean;
  onRequestClose: () => void;
  /** Style of the sheet. */
  style: StyleProp<ViewStyle>;
};
