/** Waits for what only helps, and not for long, as a person waits as well. `timeoutMs` is in milliseconds. */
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
