import { useState } from "react";
import { Modal } from "react-native";
import { useMarkModalOpen } from "../openModals";
import type { FullScreenModalProps } from "../types";
import { announceTitle } from "./announceTitle";

/**
 * Decides whether the modal is open. While another page covers its own page, a modal can't open, because
 * Android would show it above both pages. A modal that is already open stays open, because Android hides it
 * together with its page. `refreshFlag` changes whenever the modal's page is on top again.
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

export const NativeModal = ({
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
      // Change this prop when the modal's page is on top again. Android has hidden the modal together with
      // its page, and only shows it again after a prop has changed. An earlier change would show the modal
      // above the wrong page. The prop has no other effect on Android.
      allowSwipeDismissal={refreshFlag}
      onShow={(event) => {
        announceTitle({ "aria-label": title, role });
        onShow?.(event);
      }}
      // Support both orientations. An iPhone app crashes if the screen is locked to an orientation that the
      // modal doesn't support. The screen stays locked.
      supportedOrientations={["portrait", "landscape"]}
      transparent
      visible={isOpen}
    />
  );
};
