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
  // While another page covers the modal's own page, the modal can't appear, and would only block the queue. So it isn't added to
  // the queue then. A modal that is already open stays open.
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
        // This event also fires for a modal that was closed during its opening animation. The stage of such a modal is already
        // "WAITING" again, and has to stay so.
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
 * A modal on an iPhone. An iPhone shows only one modal at a time, and silently ignores another one while the first is open or
 * closing. So modals wait in a queue. A modal inside another modal is rendered as a layer instead, which doesn't count as a modal
 * for the iPhone.
 */
export const IphoneModal = (props: FullScreenModalProps) => {
  const parentStage = use(ParentStageContext);
  if (parentStage === null) return <WaitingModal {...props} />;
  return <ModalLayer {...props} visible={props.visible !== false && parentStage === "OPEN"} />;
};
