import { createContext } from "react";

export type AlertState = {
  isOpen: boolean;
  titleText?: string | null;
  messageText?: string | null;
  /** Whether to show the alert inside the open `Modal`, which would otherwise cover the alert. */
  isInModal?: boolean;
};

type AlertContextValue = AlertState & {
  /** Opens an alert. If another alert is already open, the new one replaces it. */
  onOpen: (alert: AlertState) => void;
  onClose: () => void;
  /** Called when a modal closes. Closes the alert inside that modal, if there is one. */
  onCloseInModal: () => void;
};

const doNothing = () => {};

/**
 * The app's own alert. It only works inside the navigator. Other components have to show the platform's
 * alert.
 */
export const AlertContext = createContext<AlertContextValue>({
  isInModal: false,
  isOpen: false,
  messageText: null,
  onClose: doNothing,
  onCloseInModal: doNothing,
  onOpen: doNothing,
  titleText: null,
});
