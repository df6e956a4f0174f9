/**
 * Returns the text that stays in the field after a message was sent. This is what the user has typed while the message was
 * being sent.
 */
export const getUnsentText = (typed: string, sent: string): string =>
  typed.startsWith(sent) ? typed.slice(sent.length) : typed;
