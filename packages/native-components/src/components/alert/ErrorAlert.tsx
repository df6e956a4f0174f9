import { Alert } from "./Alert";

type ErrorAlertProps = {
  onClose: () => void;
  /** The error message; null while there is no error. */
  text: string | null;
  title?: string;
};

/** Shows an error until the user closes it. */
export const ErrorAlert = ({ onClose, text, title = "Oh no!" }: ErrorAlertProps) => (
  <Alert
    messageText={text}
    onCloseAlert={onClose}
    onPressOK={onClose}
    titleText={title}
    visible={text !== null}
  />
);
