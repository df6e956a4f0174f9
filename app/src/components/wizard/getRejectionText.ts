import { RestError } from "../../restClient";

/**
 * Returns the server's error message if it is meant for the user. If there are `readablePhrases`, the message has to contain one
 * of them. When the server itself fails, it sends an HTML page instead, which is ignored.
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
