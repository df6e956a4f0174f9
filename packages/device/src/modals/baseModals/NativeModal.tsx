import { useState } from "react";
import { Modal } from "react-native";
import { useMarkModalOpen } from "../openModals";
import type { FullScreenModalProps } from "../types";
import { announceTitle } from "./announceTitle";

/**
 * Decides when a modal is visible. Android shows a new modal above all pages. So while another page covers the modal's own page,
 * the modal doesn't open. It opens when its own page is on top again. If the modal was already open, Android hides it together
 * with its page. `refreshFlag` changes each time the page returns to the top.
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
      // Android hides a modal together with its page, and only shows the modal again when one of its props changes. So this prop,
      // which has no other effect on Android, changes when the page is on top again. If it changed earlier, the modal would
      // appear above the page that covers its own.
      allowSwipeDismissal={refreshFlag}
      onShow={(event) => {
        announceTitle({ "aria-label": title, role });
        onShow?.(event);
      }}
      // On an iPhone, the app crashes if a modal doesn't support the orientation to which the screen is locked, so allow all of
      // them. The screen stays locked.
      supportedOrientations={["portrait", "landscape"]}
      transparent
      visible={isOpen}
    />
  );
};
