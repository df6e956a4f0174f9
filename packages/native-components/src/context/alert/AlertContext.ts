import { createContext } from "react";

export type AlertState = {
  isOpen: boolean;
  titleText?: string | null;
  messageText?: string | null;
  /** For a caller that shows in a `Modal` itself: the alert is drawn there instead of below it. */
  isInModal?: boolean;
};

type AlertContextValue = AlertState & {
  /** Shows an alert in place of the one that is open, if any. */
  onOpen: (alert: AlertState) => void;
  onClose: () => void;
  /** Drops an alert that belongs in a modal, because the modal goes. Any other one stays. */
  onCloseInModal: () => void;
};

const doNothing = () => {};

/** The app's one alert. It serves the screens; what stands outside the navigator has the platform's own alert. */
export const AlertContext = createContext<AlertContextValue>({
  isInModal: false,
  isOpen: false,
  messageText: null,
  onClose: doNothing,
  onCloseInModal: doNothing,
  onOpen: doNothing,
  titleText: null,
});
