/**
 * Whether text from the server is the same as the text that the user has typed. Ignores spaces at both ends,
 * because the server may remove them.
 */
export const isSameText = (stored: string | null | undefined, typed: string): boolean =>
  (stored ?? "").trim() === typed.trim();
