import { createLazyView } from "../views";
import { createSimulatedView } from "../views/simulated";
import type { AirPlayButtonProps, VideoProps } from "./types";
import { VideoRetryNotice } from "./VideoRetryNotice";

export type { VideoHandle, VideoProps } from "./types";

export const Video = createLazyView<VideoProps>(
  async () => (await import("./BrowserVideo")).BrowserVideo,
  VideoRetryNotice,
);

export const AirPlayButton = createSimulatedView<AirPlayButtonProps>(
  "AirPlay",
  async () => (await import("./SimulatedAirPlayButton")).SimulatedAirPlayButton,
  () => null,
);
