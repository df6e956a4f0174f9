import { Alert } from "./Alert";

type ErrorAlertProps = {
  onClose: () => void;
  /** What went wrong; null while there is nothing to tell. */
  text: string | null;
  title?: string;
};

/** Stays until the person has taken note of it. */
export const ErrorAlert = ({ onClose, text, title = "Oh no!" }: ErrorAlertProps) => (
  <Alert
    messageText={text}
    onCloseAlert={onClose}
    onPressOK={onClose}
    titleText={title}
    visible={text !== null}
  />
);
