/**
 * Waits for optional data, but not for too long. Returns undefined if the promise fails or takes longer than
 * `timeoutMs` milliseconds.
 */
export const withTimeout = async <Result>(
  promise: Promise<Result>,
  timeoutMs = 5000,
): Promise<Result | undefined> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<undefined>((resolve) => {
    timer = setTimeout(resolve, timeoutMs, undefined);
  });
  return Promise.race([promise.catch(() => undefined), timeout]).finally(() => clearTimeout(timer));
};
