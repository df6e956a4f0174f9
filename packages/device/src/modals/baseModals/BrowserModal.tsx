import { Modal } from "react-native";
import { useModalBackButton } from "../../backButton";
import { useRestoreFocus } from "../focus";
import { useMarkModalOpen } from "../openModals";
import type { FullScreenModalProps } from "../types";

const RestoreFocus = () => {
  useRestoreFocus();
  return null;
};

/**
 * Renders a modal in the browser. The modal stays visible even if another page covers the modal's own page.
 */
export const BrowserModal = ({
  children,
  isPageOnTop: _,
  onRequestClose,
  visible = true,
  ...props
}: FullScreenModalProps) => {
  useModalBackButton(visible, onRequestClose);
  useMarkModalOpen(visible);
  return (
    <Modal {...props} onRequestClose={onRequestClose} transparent visible={visible}>
      <RestoreFocus />
      {children}
    </Modal>
  );
};
