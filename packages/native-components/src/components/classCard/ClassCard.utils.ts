import { getDayText } from "@quorvale/core/src/days";
import dayjs from "dayjs";
import { getCityDistanceText } from "../../utilities/places";
import { appendQueryParams, getSquarePhotoUrl } from "../../utilities/urls";
import type { ClassCardClass } from "./ClassCard.fragments";
import { HEIGHT } from "./ClassCard.styles";

export const isLiveStreamClass = ({ format }: Pick<ClassCardClass, "format">): boolean =>
  format === "LIVE_STREAM";

/** Returns whether the class can still go live or end its live stream. */
export const canStreamStatusChange = ({
  format,
  isCancelled,
  liveStreamEndTime,
  videos,
}: Pick<ClassCardClass, "format" | "isCancelled" | "liveStreamEndTime" | "videos">): boolean =>
  isLiveStreamClass({ format }) && liveStreamEndTime == null && !isCancelled && !videos?.length;

export type Video = { readonly id: number; readonly thumbnailURL?: string | null };

type Photos = {
  classPhoto?: string | null;
  gymPhoto?: string | null;
  instructorPhoto?: string | null;
  isLiveStream: boolean;
  showVideoThumbnail: boolean;
  videos?: readonly Video[] | null;
};

export const getPhoto = ({
  classPhoto,
  gymPhoto,
  instructorPhoto,
  isLiveStream,
  showVideoThumbnail,
  videos,
}: Photos): string | null => {
  if (showVideoThumbnail) {
    const pixels = 3 * HEIGHT;
    const params = { height: pixels, width: pixels };
    return appendQueryParams({ url: videos?.[0]?.thumbnailURL, params }) || null;
  }
  const photo = classPhoto || (isLiveStream ? instructorPhoto : gymPhoto);
  return getSquarePhotoUrl(photo, HEIGHT);
};

/** Returns when the class takes place, or that it was cancelled or has ended. */
export const getTimeText = ({
  format,
  gym,
  isCancelled,
  isLiveNow,
  isOver,
  startTime,
  today,
  videos,
}: Pick<ClassCardClass, "format" | "gym" | "isCancelled" | "isLiveNow" | "startTime" | "videos"> & {
  isOver: boolean;
  /** The start of the current day in Unix seconds. */
  today: number;
}): string => {
  if (isCancelled) return "Cancelled";
  if (!isLiveNow && isOver && !videos?.length)
    return isLiveStreamClass({ format }) && !gym ? "Stream has ended" : "Class has ended";
  if (startTime == null) return "";
  const time = dayjs.unix(startTime);
  if (isLiveNow) return `Live since ${time.format("h:mma")}`;
  if (isOver) return time.format("MMM DD, YYYY h:mma");
  return `${getDayText(startTime, today, "dddd")} at ${time.format("h:mma")}`;
};

export const getLocationText = ({
  format,
  googlePlace,
  gym,
}: Pick<ClassCardClass, "format" | "googlePlace" | "gym">): string => {
  if (isLiveStreamClass({ format })) return "Online";
  if (gym) return gym.name ?? "";
  return getCityDistanceText(googlePlace);
};
