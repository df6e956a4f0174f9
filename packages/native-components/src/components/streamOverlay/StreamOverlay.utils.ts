/**
 * Builds display text from plain values: a duration as a clock time, and a video title with its
 * part number if there are several parts.
 */
const SECONDS_PER_HOUR = 3600;

const padToTwoDigits = (value: number): string => String(value).padStart(2, "0");

export const hasHours = (seconds: number): boolean => seconds >= SECONDS_PER_HOUR;

/** Formats a duration as "59:59", or as "01:00:00" from one hour on. */
export const formatPlaybackTime = (seconds: number): string => {
  const total = Math.floor(seconds);
  const minutesAndSeconds = [Math.floor((total % SECONDS_PER_HOUR) / 60), total % 60];
  // 3599.9 is floored to 3599 and gives "59:59", while 3600 becomes [1, 0, 0] and gives
  // "01:00:00".
  const parts = hasHours(total)
    ? [Math.floor(total / SECONDS_PER_HOUR), ...minutesAndSeconds]
    : minutesAndSeconds;
  return parts.map(padToTwoDigits).join(":");
};

/**
 * The index counts from 0, so index 0 of 3 parts ends in "(1/3)". A null name becomes an empty
 * string.
 */
export const getVideoTitle = ({
  name,
  partsTotal,
  videoAssetIndex,
}: {
  name: string | null;
  partsTotal: number;
  videoAssetIndex: number;
}): string => (partsTotal > 1 ? `${name ?? ""} (${videoAssetIndex + 1}/${partsTotal})` : (name ?? ""));
