import { loadView } from "../views";
import type { AirPlayButtonProps, VideoProps } from "./types";

export type { VideoHandle, VideoProps } from "./types";

export const Video = loadView<VideoProps>(async () => (await import("./PhoneVideo")).PhoneVideo);

/** The iPhone's own button that moves playback to another screen. */
export const AirPlayButton = loadView<AirPlayButtonProps>(
  async () => (await import("./PhoneAirPlayButton")).PhoneAirPlayButton,
);
