/** Returns what the user has typed while a message was being sent. This text stays in the text field. */
export const getUnsentText = (typed: string, sent: string): string =>
  typed.startsWith(sent) ? typed.slice(sent.length) : typed;
