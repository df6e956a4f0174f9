import type { OrientationLock } from "@quorvale/device";
import { useIsScreenReaderOn } from "@quorvale/hooks";
import type { ComponentProps } from "react";
import { Comments, PortraitComments } from "../classChat";
import { sideColumnStyle } from "./ClassStream.styles";
import { type PlaybackTime, useElapsedSeconds } from "./useElapsedSeconds";

type StreamChatProps = PlaybackTime & {
  /**
   * Whether the user has just touched the player, moved the mouse over it or paused the video, and may need
   * its controls.
   */
  areControlsInUse: boolean;
  /**
   * Whether the user has a mouse, which shows the controls whenever it moves. So the chat has to work beside
   * them. On a touch screen without a screen reader, the chat lies behind the controls instead: while they
   * are in use, the chat is nearly transparent and ignores touches.
   */
  hasMouse: boolean;
  hasSideColumn: boolean;
  instructorId: number | undefined;
  isLandscape: boolean;
  onClose: () => void;
  onTouch: () => void;
  setOrientation: (orientation: OrientationLock) => void;
  textState: ComponentProps<typeof Comments>["textState"];
};

/** The chat of a class: over the video in landscape, below or beside it in portrait. */
export const StreamChat = ({
  areControlsInUse,
  hasMouse,
  hasSideColumn,
  instructorId,
  isLandscape,
  onClose,
  onTouch,
  setOrientation,
  textState,
  ...time
}: StreamChatProps) => {
  const elapsedSeconds = useElapsedSeconds(time);
  // With a screen reader, the controls are always visible. VoiceOver presses the middle of a control, so the
  // chat must not cover it.
  const hasScreenReader = useIsScreenReaderOn();
  const isBetweenControls = hasMouse || hasScreenReader;
  const isBehindControls = areControlsInUse && !isBetweenControls;
  const shared = { elapsedSeconds, instructorId, isPlayingVODStream: time.isPlayingVODStream, textState };
  return isLandscape ? (
    <Comments
      {...shared}
      canComment
      hasGradient={!hasScreenReader && !(areControlsInUse && hasMouse)}
      isBetweenControls={isBetweenControls}
      isTransparent={isBehindControls}
      pointerEvents={isBehindControls ? "none" : undefined}
      rightAligned
      setControlsPressedTime={onTouch}
      setOrientation={setOrientation}
    />
  ) : (
    <PortraitComments {...shared} containerStyle={hasSideColumn && sideColumnStyle} onClose={onClose} />
  );
};
