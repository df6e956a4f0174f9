/** What a screen reader says of a button with a badge, which it doesn't see. */
export const getBadgeLabel = (text: string, newCount: number): string =>
  newCount > 0 ? `${text}, ${newCount} new` : text;
