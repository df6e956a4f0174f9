import { useState } from "react";
import { Modal } from "react-native";
import { useMarkModalOpen } from "../openModals";
import type { FullScreenModalProps } from "../types";
import { announceTitle } from "./announceTitle";

/**
 * Decides when a modal is visible. Android shows a new modal above all pages. So if another page covers the modal's own page, the
 * modal doesn't open until that page is on top again. A modal that is already open disappears and returns with its page.
 * `refreshFlag` changes each time the page returns to the top.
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
      // Android hides a modal together with its page, and only shows it again when one of its props changes. This prop has no
      // other effect on Android. If it changed while the page is still covered, the modal would appear above the other page.
      allowSwipeDismissal={refreshFlag}
      onShow={(event) => {
        announceTitle({ "aria-label": title, role });
        onShow?.(event);
      }}
      // This doesn't unlock the screen's orientation. On an iPhone, the app crashes if a modal doesn't support the locked
      // orientation.
      supportedOrientations={["portrait", "landscape"]}
      transparent
      visible={isOpen}
    />
  );
};
