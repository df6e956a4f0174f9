import { formatCount } from "@quorvale/core";
import { getSquarePhotoUrl } from "../../utilities/urls";
import type { ClassInstanceCardClass } from "./ClassInstanceCard.fragments";
import { getCroppedPictureUrl, IMAGE_SIZE } from "./cardPicture";

const SECONDS_PER_MINUTE = 60;
const SECONDS_PER_HOUR = 60 * SECONDS_PER_MINUTE;
const MAX_SECONDS_SHOWN_AS_MINUTES = 2 * SECONDS_PER_HOUR;

type TimeSpan = { endTime?: number | null; startTime?: number | null };

/** Returns the length of a class, such as "· 90 mins". The dot separates it from the text before it. */
export const getDuration = ({ endTime, startTime }: TimeSpan): string | null => {
  if (startTime == null || endTime == null) return null;
  const length = endTime - startTime;
  if (length <= MAX_SECONDS_SHOWN_AS_MINUTES) return `· ${Math.floor(length / SECONDS_PER_MINUTE)} mins`;
  const minutes = Math.floor((length % SECONDS_PER_HOUR) / SECONDS_PER_MINUTE);
  return [`· ${Math.floor(length / SECONDS_PER_HOUR)} hrs`, minutes && `${minutes} mins`]
    .filter(Boolean)
    .join(" ");
};

/**
 * Returns the number of viewers and the length of the stream as text. Before the stream has ended, returns
 * the number of bookings and the planned length.
 */
export const getAttendanceText = ({
  endTime,
  liveStreamEndTime,
  liveStreamStartTime,
  liveStreamViewersTotal,
  scheduledAttendees,
  startTime,
}: Pick<
  ClassInstanceCardClass,
  | "endTime"
  | "liveStreamEndTime"
  | "liveStreamStartTime"
  | "liveStreamViewersTotal"
  | "scheduledAttendees"
  | "startTime"
>): string => {
  if (liveStreamEndTime == null) {
    return `${scheduledAttendees?.length ?? 0} booked ${getDuration({ endTime, startTime }) ?? ""}`;
  }
  const length = getDuration({ endTime: liveStreamEndTime, startTime: liveStreamStartTime });
  return `${formatCount(liveStreamViewersTotal, "viewer")} ${length ?? ""}`;
};

/**
 * Returns the URL of a still image from the first recording. If there is no recording, returns the photo's
 * URL.
 */
export const getClassPictureUrl = ({
  instructor2,
  photo,
  videos,
}: Pick<ClassInstanceCardClass, "instructor2" | "photo" | "videos">): string | null => {
  const [video] = videos ?? [];
  return video
    ? getCroppedPictureUrl(video.thumbnailURL)
    : getSquarePhotoUrl(photo || instructor2?.user?.photo, IMAGE_SIZE);
};
