import { createContext } from "react";

export type AlertState = {
  isOpen: boolean;
  titleText?: string | null;
  messageText?: string | null;
  /** Shows the alert inside the open `Modal`, which would cover it otherwise. */
  isInModal?: boolean;
};

type AlertContextValue = AlertState & {
  /** Opens an alert, which replaces the one that is already open. */
  onOpen: (alert: AlertState) => void;
  onClose: () => void;
  /** Closes an alert that is shown inside a modal, because the modal closes. Any other alert stays open. */
  onCloseInModal: () => void;
};

const doNothing = () => {};

/** The app's own alert, which screens can use. Components outside the navigator have to use the platform's alert. */
export const AlertContext = createContext<AlertContextValue>({
  isInModal: false,
  isOpen: false,
  messageText: null,
  onClose: doNothing,
  onCloseInModal: doNothing,
  onOpen: doNothing,
  titleText: null,
});
