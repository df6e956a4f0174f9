import { loadView } from "../views";
import type { AirPlayButtonProps, VideoProps } from "./types";

export type { VideoHandle, VideoProps } from "./types";

export const Video = loadView<VideoProps>(async () => (await import("./PhoneVideo")).PhoneVideo);

/** The iPhone's own button for playing the video on another device, such as a TV. */
export const AirPlayButton = loadView<AirPlayButtonProps>(
  async () => (await import("./PhoneAirPlayButton")).PhoneAirPlayButton,
);
