/** Returns what stays in the field after a text was sent, which is what the user has typed in the meantime. */
export const getUnsentText = (typed: string, sent: string): string =>
  typed.startsWith(sent) ? typed.slice(sent.length) : typed;
