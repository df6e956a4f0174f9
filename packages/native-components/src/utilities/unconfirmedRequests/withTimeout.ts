/**
 * Waits for data that is useful but not necessary. Returns undefined if the promise fails or takes longer than `timeoutMs`
 * milliseconds, so that the user doesn't have to wait.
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
