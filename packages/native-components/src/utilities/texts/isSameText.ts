/** Whether the server has stored a text as it was typed. Spaces around it don't count, because the server may remove them. */
export const isSameText = (stored: string | null | undefined, typed: string): boolean =>
  (stored ?? "").trim() === typed.trim();
