import { use, useEffect, useEffectEvent } from "react";
import { AlertContext } from "../../context/alert";
import { Alert } from "../alert";
import { CenteredModal, type CenteredModalProps } from "../modalBase";

type ModalProps = CenteredModalProps & {
  /** Keeps the alerts of `AlertContext` out of this modal. */
  shouldHideAlerts?: boolean;
};

/**
 * A modal that shows the given content. Alerts that are opened with `isInModal` appear inside the modal, and
 * close with it.
 */
export const ModalDataLayer = ({
  children,
  shouldHideAlerts = false,
  visible = false,
  ...props
}: ModalProps) => {
  const { isInModal, isOpen, messageText, onClose, onCloseInModal, titleText } = use(AlertContext);
  const hasAlerts = visible && !shouldHideAlerts;
  const closeAlert = useEffectEvent(onCloseInModal);
  useEffect(() => (hasAlerts ? () => closeAlert() : undefined), [hasAlerts]);
  return (
    <CenteredModal {...props} visible={visible}>
      {children}
      {hasAlerts && (
        <Alert
          messageText={messageText}
          onCloseAlert={onClose}
          onPressOK={onClose}
          titleText={titleText}
          visible={isOpen && isInModal}
        />
      )}
    </CenteredModal>
  );
};
