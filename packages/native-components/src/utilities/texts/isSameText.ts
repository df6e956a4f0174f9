/** Whether the server has a text as it was typed, but for the blanks around it, which it may drop. */
export const isSameText = (stored: string | null | undefined, typed: string): boolean =>
  (stored ?? "").trim() === typed.trim();
