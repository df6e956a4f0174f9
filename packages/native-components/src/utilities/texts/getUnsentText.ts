/** What is left in the field once a text was sent: whatever was typed in the meantime. */
export const getUnsentText = (typed: string, sent: string): string =>
  typed.startsWith(sent) ? typed.slice(sent.length) : typed;
