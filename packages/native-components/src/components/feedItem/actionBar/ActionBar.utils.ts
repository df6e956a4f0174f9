import type { FeedEntry } from "../FeedItem.fragments";

/** Returns whether the signed-in member gave a high five, and how many other members did. */
export const getHighFiveSummary = (highFives: FeedEntry["highFives"], authorizedUserId: number | null) => {
  const isGiven =
    authorizedUserId !== null && (highFives ?? []).some(({ user }) => user?.id === authorizedUserId);
  return { isGiven, othersCount: (highFives?.length ?? 0) - Number(isGiven) };
};
