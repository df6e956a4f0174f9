import { RestError } from "../../restClient";

/**
 * The server's own words, where they are meant for the person: those that hold one of the phrases, if any are given. A
 * server that fails sends a page about itself instead.
 */
export const getRejectionText = (
  error: unknown,
  readablePhrases: readonly string[] = [""],
): string | undefined => {
  if (!(error instanceof RestError)) return undefined;
  const { body, status = 500 } = error;
  if (status >= 500 || typeof body !== "string" || /^\s*(<|$)/.test(body)) return undefined;
  return readablePhrases.some((phrase) => body.includes(phrase)) ? body : undefined;
};
