import { Modal } from "react-native";
import { useBackButton } from "../../backButton";
import { useFocusReturn } from "../focus";
import type { PhoneWindowProps } from "../types";

const FocusReturn = () => {
  useFocusReturn();
  return null;
};

export const BrowserFrame = ({ children, onRequestClose, visible = true, ...props }: PhoneWindowProps) => {
  useBackButton(visible, onRequestClose);
  return (
    <Modal {...props} onRequestClose={onRequestClose} transparent visible={visible}>
      <FocusReturn />
      {children}
    </Modal>
  );
};
