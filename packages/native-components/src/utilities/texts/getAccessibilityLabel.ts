/**
 * Returns the screen reader label of a button that is repeated for many
 * people or classes: its text, and whom or what it is about.
 */
export const getAccessibilityLabel = (text: string, subject: string | null | undefined): string =>
  subject ? `${text}: ${subject}` : text;
