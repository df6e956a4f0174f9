import { loadView } from "../views";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents, IngestEventType, RtmpIngest, StreamPreviewProps } from "./types";

export const SAStreamPreview = loadView<StreamPreviewProps>(
  async () => (await import("./PhonePreview")).PhonePreview,
);
