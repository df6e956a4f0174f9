import { type PropsWithChildren, useState } from "react";
import { Alert } from "../../components/alert";
import { AlertContext, type AlertState } from "./AlertContext";

const CLOSED: AlertState = { isOpen: false };

export const AlertProvider = ({ children }: PropsWithChildren) => {
  const [alert, setAlert] = useState(CLOSED);
  const onClose = () => setAlert(CLOSED);
  const onCloseInModal = () => setAlert((current) => (current.isInModal ? CLOSED : current));
  return (
    <AlertContext value={{ ...alert, onClose, onCloseInModal, onOpen: setAlert }}>
      {children}
      <Alert
        messageText={alert.messageText}
        onCloseAlert={onClose}
        onPressOK={onClose}
        titleText={alert.titleText}
        visible={alert.isOpen && !alert.isInModal}
      />
    </AlertContext>
  );
};
