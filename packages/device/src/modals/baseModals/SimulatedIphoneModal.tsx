import { useLayoutEffect, useState } from "react";
import { tryOpenModal } from "../../simulator/iphoneScreen";
import type { FullScreenModalProps } from "../types";
import { BrowserModal } from "./BrowserModal";

/**
 * Renders a modal on the simulated iPhone. Like a real iPhone, it ignores a modal while another one is open
 * or closing.
 */
export const SimulatedIphoneModal = ({ animationType, visible = true, ...props }: FullScreenModalProps) => {
  const [isPresented, setIsPresented] = useState(false);
  useLayoutEffect(() => {
    const close = visible && tryOpenModal({ isAnimated: animationType !== "none" });
    setIsPresented(Boolean(close));
    return close || undefined;
  }, [animationType, visible]);
  return <BrowserModal {...props} animationType={animationType} visible={visible && isPresented} />;
};
