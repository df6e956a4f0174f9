import { Modal } from "react-native";
import { platform } from "../../platform";
import { useSight } from "../inSight";
import type { PhoneWindowProps } from "../types";
import { announceTitle } from "./announceTitle";

const isAndroid = platform === "android";

export const PhoneFrame = ({
  "aria-label": title,
  isPageOnTop = true,
  onShow,
  role,
  visible = true,
  ...props
}: PhoneWindowProps) => {
  useSight(visible && (isPageOnTop || !isAndroid));
  return (
    <Modal
      {...props}
      // Android takes a window away with its page, and shows it again only when a property changes. This one does nothing else
      // there.
      allowSwipeDismissal={isAndroid && isPageOnTop}
      onShow={(event) => {
        announceTitle({ "aria-label": title, role });
        onShow?.(event);
      }}
      // The screen stays as it is locked. An iPhone ends the app over a window that can't be held so.
      supportedOrientations={["portrait", "landscape"]}
      transparent
      visible={visible}
    />
  );
};
