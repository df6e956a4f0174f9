import dayjs from "dayjs";
import { findInstructorSubscription } from "../../utilities/plans";
import { isClassOver, WAITING_ROOM_SECONDS } from "../../utilities/times";
import type { EventProfileClass, InstructorSubscriptions } from "./EventProfile.operations";

/**
 * Returns whether an uploaded recording is still being processed. The class has no page until this is done.
 */
export const isVideoProcessing = ({ isVideoUploaded, videos }: EventProfileClass): boolean =>
  Boolean(isVideoUploaded) && !videos?.length;

/**
 * Returns whether the user may watch the class. Everyone may watch a live stream. Only the instructor and
 * their subscribers may watch the recording.
 */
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

/** Returns whether viewers may be waiting for a live class to start, or to resume after an interruption. */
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

/** Returns whether the page starts with the player, because there is something to watch or to wait for. */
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
  // Before the class starts, only the instructor can watch an uploaded recording.
  if (!isOwn && classInstance.isVideoUploaded && startTime != null && startTime > now) return false;
  if (!hasAccessToStream || format !== "LIVE_STREAM" || isCancelled) return false;
  const isConnected = classInstance.isLiveNow && classInstance.liveStreamURL != null;
  // The player doesn't wait for a class that is already over.
  const isAwaited = isAfterScheduledStartTime && !isClassOver(classInstance);
  return isConnected || isAwaited || liveStreamEndTime != null || Boolean(videos?.length);
};
