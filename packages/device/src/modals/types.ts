import type { ModalProps } from "react-native";

export type FullScreenModalProps = Omit<
  ModalProps,
  "animationType" | "aria-label" | "onRequestClose" | "transparent"
> & {
  animationType?: "fade" | "none" | "slide";
  /** Title of the modal for screen readers. */
  "aria-label": string | undefined;
  /** Whether the modal's page is on top, and not covered by another page. */
  isPageOnTop?: boolean;
  /**
   * Called when the user presses the back button. Without this function, the button doesn't close the modal.
   */
  onRequestClose?: () => void;
};
