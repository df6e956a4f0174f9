import dayjs from "dayjs";
import { appendQueryParams } from "../../utilities/urls";
import type { VideoCardClass } from "./VideoCard.fragments";
import { IMAGE_HEIGHT, IMAGE_WIDTH } from "./VideoCard.styles";

const PIXELS_PER_POINT = 2;

export const getThumbnailUrl = ({ videos }: Pick<VideoCardClass, "videos">) =>
  appendQueryParams({
    url: videos?.[0]?.thumbnailURL,
    params: {
      fit_mode: "smartcrop",
      height: IMAGE_HEIGHT * PIXELS_PER_POINT,
      width: IMAGE_WIDTH * PIXELS_PER_POINT,
    },
  });

export const getDateText = (startTime: number | null): string =>
  startTime == null ? "" : dayjs.unix(startTime).format("MMM DD, YYYY h:mma");
