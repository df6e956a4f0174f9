import { fragments } from "./VideoCard.fragments";
import { DIMENSIONS, IMAGE_HEIGHT, IMAGE_WIDTH } from "./VideoCard.styles";
import { VideoCardDataLayer } from "./VideoCardDataLayer";

export type { VideoCardClass } from "./VideoCard.fragments";

/** A recorded class in a rail. A press opens its page. */
export const VideoCard = Object.assign(VideoCardDataLayer, {
  fragments,
  IMAGE_HEIGHT,
  IMAGE_WIDTH,
  DIMENSIONS,
});
