import { loadView } from "../views";
import { loadSimulatedView } from "../views/simulated";
import type { AirPlayButtonProps, VideoProps } from "./types";
import { VideoRetryNotice } from "./VideoRetryNotice";

export type { VideoHandle, VideoProps } from "./types";

export const Video = loadView<VideoProps>(
  async () => (await import("./BrowserVideo")).BrowserVideo,
  VideoRetryNotice,
);

export const AirPlayButton = loadSimulatedView<AirPlayButtonProps>(
  "AirPlay",
  async () => (await import("./SimulatedAirPlayButton")).SimulatedAirPlayButton,
  () => null,
);
