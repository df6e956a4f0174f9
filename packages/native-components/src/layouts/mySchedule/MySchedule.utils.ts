export const TABS = [
  { index: "SCHEDULED", title: "Scheduled" },
  { index: "SAVED", title: "Saved" },
  { index: "HISTORY", title: "History" },
] as const;

export type TabName = (typeof TABS)[number]["index"];

/** The query input that the lists of saved and watched recordings share. */
export const RECORDINGS_INPUT = {
  first: 100,
  includeFormats: ["LIVE_STREAM" as const],
  isOver: true,
  isVideo: true,
  orderBy: { direction: "DESC", field: "viewedTime" } as const,
};
