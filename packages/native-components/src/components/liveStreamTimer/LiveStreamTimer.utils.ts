const DAY = 24 * 3600;

/** "01:05:09". After a day it begins anew. */
export const getClockText = (seconds: number): string =>
  new Date((seconds % DAY) * 1000).toISOString().slice(11, 19);

type People = readonly { readonly id: number }[] | null;

/** How many people watch or wait. Who does both counts once. */
export const getViewersTotal = ({
  liveStreamCurrentViewers,
  liveStreamWaiters,
}: Record<"liveStreamCurrentViewers" | "liveStreamWaiters", People>): number =>
  new Set([...(liveStreamCurrentViewers ?? []), ...(liveStreamWaiters ?? [])].map(({ id }) => id)).size;
