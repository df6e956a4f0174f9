import { loadView } from "../views";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents } from "./types";

export const SAStreamPreview = loadView<StreamPreviewProps>(
  async () => (await import("./PhonePreview")).PhonePreview,
);
