import { RestError } from "./request";

export const SOMETHING_WENT_WRONG = "Something went wrong. Please try again.";

/** Lets a request fail with a text for the person: the one found in the server's answer, or a general one. */
export const withReadableError = async <Result>(
  request: Promise<Result>,
  findText: (body: unknown) => unknown,
): Promise<Result> => {
  try {
    return await request;
  } catch (error) {
    if (!(error instanceof RestError)) throw error;
    console.error(`Signing in failed: ${error.message}`);
    const text = findText(error.body);
    throw new Error(typeof text === "string" && text ? text : SOMETHING_WENT_WRONG);
  }
};

export const getBodyText = (body: unknown): unknown => body;

export const getBodyMessage = (body: unknown): unknown =>
  (body as { message?: unknown } | null | undefined)?.message;

/** Other refusals of a new account aren't written for its owner. */
export const getAccountExistsMessage = (body: unknown): unknown => {
  const message = getBodyMessage(body);
  return typeof message === "string" && message.includes("already exists.") ? message : null;
};
