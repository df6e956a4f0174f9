/**
 * Returns a label for a button with a badge. The label contains the number in the badge, which screen readers wouldn't read
 * otherwise.
 */
export const getBadgeLabel = (text: string, newCount: number): string =>
  newCount > 0 ? `${text}, ${newCount} new` : text;
