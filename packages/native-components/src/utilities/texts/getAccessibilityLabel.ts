/** What a screen reader says of a button that many people or classes have: its text, and whom or what it is about. */
export const getAccessibilityLabel = (text: string, subject: string | null | undefined): string =>
  subject ? `${text}: ${subject}` : text;
