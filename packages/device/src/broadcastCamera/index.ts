import { createLazyView } from "../views";
import type { StreamPreviewProps } from "./types";

export { RtmpIngestModule } from "./ingest";
export type { IngestEvents } from "./types";

export const SAStreamPreview = createLazyView<StreamPreviewProps>(
  async () => (await import("./PhonePreview")).PhonePreview,
);
