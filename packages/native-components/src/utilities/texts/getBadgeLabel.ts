/** Returns the screen reader label of a button with a badge, because screen readers can't see the badge. */
export const getBadgeLabel = (text: string, newCount: number): string =>
  newCount > 0 ? `${text}, ${newCount} new` : text;
