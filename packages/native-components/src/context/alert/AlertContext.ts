import { createContext } from "react";

export type AlertState = {
  isOpen: boolean;
  titleText?: string | null;
  messageText?: string | null;
  /** Whether to show the alert inside the open `Modal`. Otherwise, the modal would cover the alert. */
  isInModal?: boolean;
};

type AlertContextValue = AlertState & {
  /** Opens an alert. If another alert is already open, the new one replaces it. */
  onOpen: (alert: AlertState) => void;
  onClose: () => void;
  /** Called when a modal closes. Also closes the alert if it is shown inside that modal. */
  onCloseInModal: () => void;
};

const doNothing = () => {};

/** The app's own alert. Components outside the navigator can't use it, and have to show the platform's alert instead. */
export const AlertContext = createContext<AlertContextValue>({
  isInModal: false,
  isOpen: false,
  messageText: null,
  onClose: doNothing,
  onCloseInModal: doNothing,
  onOpen: doNothing,
  titleText: null,
});
