import { fragments } from "./StreamIngest.fragments";
import { StreamIngestDataLayer } from "./StreamIngestDataLayer";

export {
  generateStartStream,
  LOADING_STATES_ENUM,
  recordPresence,
  redactStreamKey,
  type StreamLoadingState,
} from "./StreamIngest.utils";

/** Publishes the phone's camera, shows its picture, and brings a stream back that was cut off. */
export const StreamIngest = Object.assign(StreamIngestDataLayer, { fragments });
