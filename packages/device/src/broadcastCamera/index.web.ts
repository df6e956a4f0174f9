import { createSimulatedView } from "../views/simulated";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents } from "./types";

export const SAStreamPreview = createSimulatedView<StreamPreviewProps>(
  "Broadcast camera",
  async () => (await import("./SimulatedPreview")).SimulatedPreview,
  // Don't show a "Try Again" button here, because the instructor's broadcast screen would cover it. That
  // screen catches this error, and offers to reopen the camera.
  () => {
    throw new Error("The code of the camera preview couldn't be loaded");
  },
);
