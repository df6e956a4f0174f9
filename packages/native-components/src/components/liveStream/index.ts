import { fragments } from "./LiveStream.fragments";
import { DIMENSIONS, PHOTO_SIZE } from "./LiveStream.styles";
import { LiveStreamDataLayer } from "./LiveStreamDataLayer";

export type { LiveStreamClass } from "./LiveStream.fragments";

/** A class to come, or on air, in a rail. A press opens its page. */
export const LiveStream = Object.assign(LiveStreamDataLayer, { fragments, DIMENSIONS, PHOTO_SIZE });
