/**
 * Returns an empty string for a text that only consists of spaces, and any other text unchanged. Call this
 * before you send typed text, because the server may store the spaces.
 */
export const emptyIfBlank = (text: string): string => (/\S/.test(text) ? text : "");
