import { loadSimulatedView } from "../views/simulated";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents, IngestEventType, RtmpIngest, StreamPreviewProps } from "./types";

export const SAStreamPreview = loadSimulatedView<StreamPreviewProps>(
  "Broadcast camera",
  async () => (await import("./SimulatedPreview")).SimulatedPreview,
);
