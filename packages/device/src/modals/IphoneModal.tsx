import { createContext, use, useEffect, useRef, useState } from "react";
import { Frame, Layer } from "./frames";
import { enqueueModal, type QueuedModal } from "./modalQueue";
import type { FullScreenModalProps } from "./types";

type Stage = "WAITING" | "OPENING" | "OPEN";

/** Stage of the surrounding modal, or null outside of all modals. */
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
  // A modal can't appear while another page covers the modal's page. It would only block the queue. A modal that is already open
  // stays open.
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
        // A modal that was closed during its opening animation still fires this event. Its stage is "WAITING" again by then.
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
 * A modal on an iPhone. An iPhone shows one modal at a time, and silently ignores another one while the first is open or closing.
 * So modals wait in a queue. A modal inside another modal is rendered as a layer instead, which the iPhone doesn't count as a
 * modal.
 */
export const IphoneModal = (props: FullScreenModalProps) => {
  const parentStage = use(ParentStageContext);
  if (parentStage === null) return <WaitingModal {...props} />;
  return <Layer {...props} visible={props.visible !== false && parentStage === "OPEN"} />;
};
