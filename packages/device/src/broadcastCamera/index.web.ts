import { createSimulatedView } from "../views/simulated";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents } from "./types";

export const SAStreamPreview = createSimulatedView<StreamPreviewProps>(
  "Broadcast camera",
  async () => (await import("./SimulatedPreview")).SimulatedPreview,
  // The instructor's broadcast studio covers this view, so the user couldn't press a "Try Again" button in it. Instead, the
  // studio catches this error and offers to reopen the camera.
  () => {
    throw new Error("The code of the camera preview couldn't be loaded");
  },
);
