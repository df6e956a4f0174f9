import { Modal } from "react-native";
import type { PhoneWindowProps } from "../types";
import { announceTitle } from "./announceTitle";

export const PhoneFrame = ({ "aria-label": title, onShow, role, ...props }: PhoneWindowProps) => (
  <Modal
    {...props}
    onShow={(event) => {
      announceTitle({ "aria-label": title, role });
      onShow?.(event);
    }}
    // The screen stays as it is locked. An iPhone ends the app over a window that can't be held so.
    supportedOrientations={["portrait", "landscape"]}
    transparent
  />
);
