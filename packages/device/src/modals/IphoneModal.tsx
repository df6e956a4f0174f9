import { createContext, use, useEffect, useRef, useState } from "react";
import { Frame, Layer } from "./frames";
import { enqueueModal, type QueuedModal } from "./modalQueue";
import type { FullScreenModalProps } from "./types";

type Stage = "WAITING" | "OPENING" | "OPEN";

/** The stage of the window around; null outside of all windows. */
const ParentStageContext = createContext<Stage | null>(null);

const WaitingModal = ({
  animationType = "none",
  children,
  isPageOnTop = true,
  onShow,
  visible = true,
  ...props
}: FullScreenModalProps) => {
  const [stage, setStage] = useState<Stage>("WAITING");
  const queuedModal = useRef<QueuedModal>(null);
  // Below another page it can't appear, and would only keep the others waiting. One that is open stays.
  const shouldOpen = visible && (isPageOnTop || stage !== "WAITING");
  useEffect(() => {
    if (!shouldOpen) return undefined;
    queuedModal.current = {
      animationType,
      isShown: false,
      onChange: (canOpen) => setStage(canOpen ? "OPENING" : "WAITING"),
    };
    return enqueueModal(queuedModal.current);
  }, [animationType, shouldOpen]);
  return (
    <Frame
      {...props}
      animationType={animationType}
      onShow={(event) => {
        if (queuedModal.current) queuedModal.current.isShown = true;
        // One that was closed while it slid in has lost its turn by now.
        setStage((current) => (current === "OPENING" ? "OPEN" : current));
        onShow?.(event);
      }}
      visible={visible && stage !== "WAITING"}
    >
      <ParentStageContext value={stage}>{children}</ParentStageContext>
    </Frame>
  );
};

/**
 * An iPhone shows one window, and refuses another without a word while that one is open or still closes. So each waits for
 * its turn. One that opens inside another lies over it as a layer, which the phone doesn't take for a window.
 */
export const IphoneModal = (props: FullScreenModalProps) => {
  const parentStage = use(ParentStageContext);
  if (parentStage === null) return <WaitingModal {...props} />;
  return <Layer {...props} visible={props.visible !== false && parentStage === "OPEN"} />;
};
