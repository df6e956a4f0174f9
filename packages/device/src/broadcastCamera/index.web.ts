import { loadSimulatedView } from "../views/simulated";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents } from "./types";

export const SAStreamPreview = loadSimulatedView<StreamPreviewProps>(
  "Broadcast camera",
  async () => (await import("./SimulatedPreview")).SimulatedPreview,
  // The studio lies over the picture, and has a way of its own to open it again.
  () => {
    throw new Error("The camera's picture couldn't be loaded");
  },
);
