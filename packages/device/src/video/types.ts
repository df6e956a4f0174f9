import type { Ref } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type VideoHandle = {
  /** Moves playback to a position in seconds. If the media is still loading, playback will start there. */
  seek: (seconds: number) => void;
};

/**
 * Props of a video player for one URL. The player has no controls, and never crops the video. It plays sound
 * even on a muted iPhone, and continues in the background.
 */
export type VideoProps = {
  ref?: Ref<VideoHandle>;
  uri: string | null;
  /** Shown in the phone's media controls. Later changes have no effect. */
  title?: string | null;
  paused: boolean;
  /**
   * Whether the video fills the screen. Android then hides its status bar. An iPhone does so by itself when
   * it is rotated.
   */
  isFullscreen?: boolean;
  /**
   * Called when the media starts to load, and when it loads again after an error, such as a lost network. A
   * recording then continues where it stopped. A live class skips what was missed, also after a long pause.
   */
  onLoadStart?: () => void;
  onLoad?: () => void;
  /** Called several times a second while the video plays. */
  onProgress?: (report: { currentTime: number }) => void;
  onPlaybackStalled?: () => void;
  onReadyForDisplay?: () => void;
  onEnd?: () => void;
  /**
   * Called when something other than the `paused` prop has paused or resumed the video. Examples are a phone
   * call, headphones, or the phone's media controls. A browser that waits for a press before it plays also
   * counts as paused.
   */
  onPausedChange?: (isPaused: boolean) => void;
  /** Called when playback has moved to another device, such as a TV, or back. */
  onExternalPlaybackChange?: (event: { isExternalPlaybackActive: boolean }) => void;
  style?: StyleProp<ViewStyle>;
};

export type AirPlayButtonProps = {
  /** Called when the list of devices opens or closes. Also called when the button unmounts. */
  onListOpenChange: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
};
