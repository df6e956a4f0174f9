/**
 * Returns a label for screen readers. Use it if a list has the same button in every row: the label adds to the button's text
 * which person or class it is about.
 */
export const getAccessibilityLabel = (text: string, subject: string | null | undefined): string =>
  subject ? `${text}: ${subject}` : text;
