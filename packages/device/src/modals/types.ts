import type { ModalProps } from "react-native";

export type FullScreenModalProps = Omit<
  ModalProps,
  "animationType" | "aria-label" | "onRequestClose" | "transparent"
> & {
  animationType?: "fade" | "none" | "slide";
  /** Its title, by which a screen reader names it. */
  "aria-label": string | undefined;
  /** False while the page that it belongs to lies below another one. */
  isPageOnTop?: boolean;
  /** What the back button does; without it the window stays. */
  onRequestClose?: () => void;
};
