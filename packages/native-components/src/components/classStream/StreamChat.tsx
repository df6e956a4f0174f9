import type { OrientationLock } from "@quorvale/device";
import type { ComponentProps } from "react";
import { Comments, PortraitComments } from "../classChat";
import { type PlaybackTime, useElapsedSeconds } from "./useElapsedSeconds";

type StreamChatProps = PlaybackTime & {
  /**
   * Whether the player's controls are in front of the chat. The chat is then nearly transparent and ignores
   * touches.
   */
  areControlsInFront: boolean;
  instructorId: number | undefined;
  isLandscape: boolean;
  onClose: () => void;
  onTouch: () => void;
  setOrientation: (orientation: OrientationLock) => void;
  textState: ComponentProps<typeof Comments>["textState"];
};

/** The chat of a class: over the video in landscape, below it in portrait. */
export const StreamChat = ({
  areControlsInFront,
  instructorId,
  isLandscape,
  onClose,
  onTouch,
  setOrientation,
  textState,
  ...time
}: StreamChatProps) => {
  const elapsedSeconds = useElapsedSeconds(time);
  const shared = { elapsedSeconds, instructorId, isPlayingVODStream: time.isPlayingVODStream, textState };
  return isLandscape ? (
    <Comments
      {...shared}
      canComment
      isTransparent={areControlsInFront}
      pointerEvents={areControlsInFront ? "none" : undefined}
      rightAligned
      setControlsPressedTime={onTouch}
      setOrientation={setOrientation}
    />
  ) : (
    <PortraitComments {...shared} onClose={onClose} />
  );
};
