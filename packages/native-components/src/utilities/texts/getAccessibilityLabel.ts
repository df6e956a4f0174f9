/**
 * Returns a label for screen readers that also names the person or class that a button is about. Use it if a
 * list has the same button in every row.
 */
export const getAccessibilityLabel = (text: string, subject: string | null | undefined): string =>
  subject ? `${text}: ${subject}` : text;
