import { useBackButton } from "@quorvale/device";
import { Modal, type ModalProps } from "react-native";

type PhoneWindowProps = Omit<ModalProps, "onRequestClose"> & {
  /** What the back button does; without it the window stays. */
  onRequestClose?: () => void;
};

/** What every window is built on: the back button asks the one on top, in a browser as on a phone. */
export const PhoneWindow = ({ onRequestClose, visible = true, ...props }: PhoneWindowProps) => {
  useBackButton(visible, onRequestClose);
  return <Modal {...props} onRequestClose={onRequestClose} transparent visible={visible} />;
};
