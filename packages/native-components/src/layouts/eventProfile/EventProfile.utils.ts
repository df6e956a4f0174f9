import dayjs from "dayjs";
import { findInstructorSubscription } from "../../utilities/plans";
import { isClassOver, WAITING_ROOM_SECONDS } from "../../utilities/times";
import type { EventProfileClass, InstructorSubscriptions } from "./EventProfile.operations";

/** An uploaded recording is no page yet while it is processed. */
export const isVideoProcessing = ({ isVideoUploaded, videos }: EventProfileClass): boolean =>
  Boolean(isVideoUploaded) && !videos?.length;

/** A class that was deleted before its end is cancelled, and its page says so. */
export const isClassDeleted = ({
  isActive,
  isCancelled,
}: Pick<EventProfileClass, "isActive" | "isCancelled">): boolean => isActive === false && !isCancelled;

/** A live stream is open to everybody, its recording to the instructor and those who subscribe to them. */
export const getHasAccessToStream = ({
  authorizedUserId,
  classInstance: { format, instructor2 },
  instructorSubscriptions,
  isPlayingVODStream,
}: {
  authorizedUserId?: number | null;
  classInstance: Pick<EventProfileClass, "format"> & { instructor2: { id: number } | null };
  instructorSubscriptions?: InstructorSubscriptions;
  isPlayingVODStream: boolean;
}): boolean => {
  if (format !== "LIVE_STREAM") return false;
  if (!isPlayingVODStream) return true;
  if (!instructor2) return false;
  return (
    authorizedUserId === instructor2.id ||
    findInstructorSubscription(instructor2.id, instructorSubscriptions) !== undefined
  );
};

/** Whether people may be waiting for a live class, or for it to come back. */
export const isWaitingRoomOpen = ({
  endTime,
  format,
  isActive,
  isCancelled,
  liveStreamEndTime,
  startTime,
}: Pick<
  EventProfileClass,
  "endTime" | "format" | "isActive" | "isCancelled" | "liveStreamEndTime" | "startTime"
>): boolean => {
  const now = dayjs().unix();
  const isPlanned =
    format === "LIVE_STREAM" && isActive !== false && !isCancelled && liveStreamEndTime == null;
  return isPlanned && now >= (startTime ?? Infinity) - WAITING_ROOM_SECONDS && now < (endTime ?? 0);
};

type ShownClass = Pick<
  EventProfileClass,
  | "endTime"
  | "format"
  | "isCancelled"
  | "isLiveNow"
  | "isVideoUploaded"
  | "liveStreamEndTime"
  | "liveStreamStartTime"
  | "liveStreamURL"
  | "startTime"
  | "videos"
> & { instructor2: { id: number } | null };

/** Whether the page begins with the player: as soon as there is something to watch or to wait for. */
export const getShowStreamMode = ({
  authorizedUserId,
  classInstance,
  hasAccessToStream,
  isAfterScheduledStartTime,
}: {
  authorizedUserId?: number | null;
  classInstance: ShownClass;
  hasAccessToStream: boolean;
  isAfterScheduledStartTime: boolean;
}): boolean => {
  const { format, isCancelled, liveStreamEndTime, startTime, videos } = classInstance;
  const now = dayjs().unix();
  const isOwn = classInstance.instructor2 != null && authorizedUserId === classInstance.instructor2.id;
  // An uploaded recording has its premiere like any class.
  if (!isOwn && classInstance.isVideoUploaded && startTime != null && startTime > now) return false;
  if (!hasAccessToStream || format !== "LIVE_STREAM" || isCancelled) return false;
  const isConnected = classInstance.isLiveNow && classInstance.liveStreamURL != null;
  // Nobody waits any more for a class whose time is over.
  const isAwaited = isAfterScheduledStartTime && !isClassOver(classInstance);
  return isConnected || isAwaited || liveStreamEndTime != null || Boolean(videos?.length);
};
