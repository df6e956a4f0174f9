import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type VideoHandle = {
  /** Goes to a second of the media. While it still loads, it starts there. */
  seek: (seconds: number) => void;
};

/**
 * Plays one address without controls of its own, letterboxed, with sound even on a silenced iPhone, and on in the
 * background.
 */
export type VideoProps = {
  ref?: Ref<VideoHandle>;
  uri: string | null;
  paused: boolean;
  /** Android hides its status bar meanwhile; an iPhone does so by itself when it is turned. */
  isFullscreen?: boolean;
  /**
   * Also when the media was lost with the network: it is then loaded again, and goes on where it was. A live class goes on with
   * the present, also after a long pause.
   */
  onLoadStart?: () => void;
  onLoad?: () => void;
  /** Several times a second while the video plays. */
  onProgress?: (report: { currentTime: number }) => void;
  onPlaybackStalled?: () => void;
  onReadyForDisplay?: () => void;
  onEnd?: () => void;
  /**
   * A call, an alarm, headphones or the phone's own controls have paused it, or let it go on. A browser that wants a press
   * before it plays counts as paused.
   */
  onPausedChange?: (isPaused: boolean) => void;
  /** Playback has moved to or from another screen. */
  onExternalPlaybackChange?: (event: { isExternalPlaybackActive: boolean }) => void;
  style?: StyleProp<ViewStyle>;
};

export type AirPlayButtonProps = { style?: StyleProp<ViewStyle> };
