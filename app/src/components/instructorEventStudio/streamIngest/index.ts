import { fragments } from "./StreamIngest.fragments";
import { StreamIngestDataLayer } from "./StreamIngestDataLayer";

export {
  generateStartStream,
  LOADING_STATES_ENUM,
  recordInstructorPresence,
  redactStreamKey,
  type StreamLoadingState,
} from "./StreamIngest.utils";

/**
 * Publishes the video of the phone's camera, and shows its preview. Restarts the stream after an
 * interruption.
 */
export const StreamIngest = Object.assign(StreamIngestDataLayer, { fragments });
