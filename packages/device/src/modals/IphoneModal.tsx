import { createContext, use, useEffect, useRef, useState } from "react";
import { BaseModal, ModalLayer } from "./baseModals";
import { enqueueModal, type QueuedModal } from "./modalQueue";
import type { FullScreenModalProps } from "./types";

type Stage = "WAITING" | "OPENING" | "OPEN";

/** Stage of the modal that contains this one, or null if there is none. */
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
  // Don't queue the modal while another page covers its own page. The modal couldn't appear, and would block
  // the queue. A modal that is already open stays open.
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
    <BaseModal
      {...props}
      animationType={animationType}
      onShow={(event) => {
        if (queuedModal.current) queuedModal.current.isShown = true;
        // This event also fires if the modal was closed during its opening animation. The stage must then
        // stay "WAITING".
        setStage((current) => (current === "OPENING" ? "OPEN" : current));
        onShow?.(event);
      }}
      visible={visible && stage !== "WAITING"}
    >
      <ParentStageContext value={stage}>{children}</ParentStageContext>
    </BaseModal>
  );
};

/**
 * A modal on an iPhone. An iPhone shows only one modal at a time, and silently ignores any other. So modals
 * wait in a queue until the one before has closed. A modal inside another modal is rendered as a layer
 * instead, which an iPhone doesn't count as a modal.
 */
export const IphoneModal = (props: FullScreenModalProps) => {
  const parentStage = use(ParentStageContext);
  if (parentStage === null) return <WaitingModal {...props} />;
  return <ModalLayer {...props} visible={props.visible !== false && parentStage === "OPEN"} />;
};
