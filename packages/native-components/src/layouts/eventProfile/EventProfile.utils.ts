import type { EventProfileClass, InstructorSubscriptions } from "./EventProfile.operations";

/** An uploaded recording is no page yet while it is processed. */
export const getIsUploading = ({ isVideoUploaded, videos }: EventProfileClass): boolean =>
  Boolean(isVideoUploaded) && !videos?.length;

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
    Boolean(
      instructorSubscriptions?.some(
        ({ instructorProduct }) => instructorProduct?.instructor?.id === instructor2.id,
      ),
    )
  );
};
