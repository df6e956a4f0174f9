import { createLazyView } from "../views";
import type { AirPlayButtonProps, VideoProps } from "./types";

export type { VideoHandle, VideoProps } from "./types";

export const Video = createLazyView<VideoProps>(async () => (await import("./PhoneVideo")).PhoneVideo);

/** The iPhone's own button for playing the video on another device, such as a TV. */
export const AirPlayButton = createLazyView<AirPlayButtonProps>(
  async () => (await import("./PhoneAirPlayButton")).PhoneAirPlayButton,
);
