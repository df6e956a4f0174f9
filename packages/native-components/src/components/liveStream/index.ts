import { fragments } from "./LiveStream.fragments";
import { DIMENSIONS, PHOTO_SIZE } from "./LiveStream.styles";
import { LiveStreamDataLayer } from "./LiveStreamDataLayer";

export type { LiveStreamClass } from "./LiveStream.fragments";

/** A card for an upcoming or live class in a rail. A press opens the class page. */
export const LiveStream = Object.assign(LiveStreamDataLayer, { fragments, DIMENSIONS, PHOTO_SIZE });
