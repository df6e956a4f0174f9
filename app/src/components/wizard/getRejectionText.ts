import { RestError } from "../../restClient";

/**
 * Returns the server's error message if it is meant for users. It has to contain one of the
 * `readablePhrases`, if there are any. HTML pages, which the server sends when it fails, are ignored.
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
