import { useState } from "react";
import { Modal } from "react-native";
import { useMarkModalOpen } from "../openModals";
import type { FullScreenModalProps } from "../types";
import { announceTitle } from "./announceTitle";

/**
 * Android shows a new window over whatever page is on top. So one that is wanted while its own page is covered waits for that;
 * one that is open goes and comes with it. `refreshFlag` is another value after each return of the page.
 */
const useModalVisibility = ({ isPageOnTop, visible }: { isPageOnTop: boolean; visible: boolean }) => {
  const [previous, setPrevious] = useState({ isOpen: false, isPageOnTop, refreshFlag: false });
  const isOpen = visible && (isPageOnTop || previous.isOpen);
  const isBackOnTop = isPageOnTop && !previous.isPageOnTop;
  const refreshFlag = isBackOnTop ? !previous.refreshFlag : previous.refreshFlag;
  if (isOpen !== previous.isOpen || isPageOnTop !== previous.isPageOnTop)
    setPrevious({ isOpen, isPageOnTop, refreshFlag });
  return { isOpen, refreshFlag };
};

export const PhoneFrame = ({
  "aria-label": title,
  isPageOnTop = true,
  onShow,
  role,
  visible = true,
  ...props
}: FullScreenModalProps) => {
  const { isOpen, refreshFlag } = useModalVisibility({ isPageOnTop, visible });
  useMarkModalOpen(isOpen && isPageOnTop);
  return (
    <Modal
      {...props}
      // Android takes a window away with its page, and shows it again when any property changes. This one does nothing else
      // there. A change while the page is still covered would bring the window over the other one.
      allowSwipeDismissal={refreshFlag}
      onShow={(event) => {
        announceTitle({ "aria-label": title, role });
        onShow?.(event);
      }}
      // The screen stays as it is locked. An iPhone ends the app over a window that can't be held so.
      supportedOrientations={["portrait", "landscape"]}
      transparent
      visible={isOpen}
    />
  );
};
