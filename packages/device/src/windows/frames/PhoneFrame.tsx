import { Modal } from "react-native";
import { announce } from "../../announcements";
import type { PhoneWindowProps } from "../types";

/** A phone has no name for its windows, so a screen reader is told. The words of a dialog it reads by itself. */
export const PhoneFrame = ({ "aria-label": title, onShow, role, ...props }: PhoneWindowProps) => (
  <Modal
    {...props}
    onShow={(event) => {
      if (title && role !== "alertdialog") announce(title);
      onShow?.(event);
    }}
    // The screen stays as it is locked. An iPhone ends the app over a window that can't be held so.
    supportedOrientations={["portrait", "landscape"]}
    transparent
  />
);
