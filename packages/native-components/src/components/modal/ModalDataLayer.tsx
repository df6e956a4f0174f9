import { use, useEffect, useEffectEvent } from "react";
import { AlertContext } from "../../context/alert";
import { Alert } from "../alert";
import { CenteredModal, type CenteredModalProps } from "../modalBase";

type ModalProps = CenteredModalProps & {
  /** Leaves out the place for the app's alert. */
  shouldHideAlerts?: boolean;
};

/** The window for a caller's own content. An alert that is raised from inside shows inside, and goes with it. */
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
