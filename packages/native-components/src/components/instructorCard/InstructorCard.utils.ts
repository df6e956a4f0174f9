/** Followers, not those who pay. */
export const getFollowersText = (total: number | null): string =>
  `${total ?? 0} ${total === 1 ? "Follower" : "Followers"}`;
