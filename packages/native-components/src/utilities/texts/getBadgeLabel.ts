/**
 * Returns the label of a button with a badge. Screen readers don't read the badge, so the label contains its
 * number.
 */
export const getBadgeLabel = (text: string, newCount: number): string =>
  newCount > 0 ? `${text}, ${newCount} new` : text;
