import { Modal } from "react-native";
import { useBackButton } from "../../backButton";
import { useFocusReturn } from "../focus";
import { useWindowPlace } from "../inSight";
import type { PhoneWindowProps } from "../types";

const FocusReturn = () => {
  useFocusReturn();
  return null;
};

/** It stays over the screens also when its page is covered. */
export const BrowserFrame = ({
  children,
  isPageOnTop: _,
  onRequestClose,
  visible = true,
  ...props
}: PhoneWindowProps) => {
  useBackButton(visible, onRequestClose);
  useWindowPlace(visible);
  return (
    <Modal {...props} onRequestClose={onRequestClose} transparent visible={visible}>
      <FocusReturn />
      {children}
    </Modal>
  );
};
