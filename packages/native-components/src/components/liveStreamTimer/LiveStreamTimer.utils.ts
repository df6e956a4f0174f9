const SECONDS_PER_DAY = 24 * 3600;

/** Formats a duration as "01:05:09". After 24 hours, the clock starts again at zero. */
export const getClockText = (seconds: number): string =>
  new Date((seconds % SECONDS_PER_DAY) * 1000).toISOString().slice(11, 19);

type People = readonly { readonly id: number }[] | null;

/** Counts the people who are watching or waiting. Someone on both lists counts once. */
export const getViewersTotal = ({
  liveStreamCurrentViewers,
  liveStreamWaiters,
}: Record<"liveStreamCurrentViewers" | "liveStreamWaiters", People>): number =>
  new Set([...(liveStreamCurrentViewers ?? []), ...(liveStreamWaiters ?? [])].map(({ id }) => id)).size;
