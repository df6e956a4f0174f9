import { RestError, SOMETHING_WENT_WRONG } from "./request";

/**
 * Replaces the error of a failed request with one that users can understand. `findText` finds its message in
 * the server's response. If there is none, the message is a general one.
 */
export const withReadableError = async <Result>(
  request: Promise<Result>,
  findText: (body: unknown) => unknown,
): Promise<Result> => {
  try {
    return await request;
  } catch (error) {
    if (!(error instanceof RestError)) throw error;
    console.error(`Signing in failed: ${error.status ? `status ${error.status}` : error.message}`);
    const text = findText(error.body);
    throw new Error(typeof text === "string" && text ? text : SOMETHING_WENT_WRONG);
  }
};

export const getBodyText = (body: unknown): unknown => body;

export const getBodyMessage = (body: unknown): unknown =>
  (body as { message?: unknown } | null | undefined)?.message;

/**
 * Returns the server's message if the account already exists. Its other messages aren't written for users.
 */
export const getAccountExistsMessage = (body: unknown): unknown => {
  const message = getBodyMessage(body);
  return typeof message === "string" && message.includes("already exists.") ? message : null;
};
