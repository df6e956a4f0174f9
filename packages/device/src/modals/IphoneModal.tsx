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
  const turn = useRef<QueuedModal>(null);
  // Below another page it can't appear, and would only keep the others waiting. One that is open stays.
  const isWanted = visible && (isPageOnTop || stage !== "WAITING");
  useEffect(() => {
    if (!isWanted) return undefined;
    turn.current = {
      animationType,
      isShown: false,
      onChange: (isOnTurn) => setStage(isOnTurn ? "OPENING" : "WAITING"),
    };
    return enqueueModal(turn.current);
  }, [animationType, isWanted]);
  return (
    <Frame
      {...props}
      animationType={animationType}
      onShow={(event) => {
        if (turn.current) turn.current.isShown = true;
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
  const stageAround = use(ParentStageContext);
  if (stageAround === null) return <WaitingModal {...props} />;
  return <Layer {...props} visible={props.visible !== false && stageAround === "OPEN"} />;
};
