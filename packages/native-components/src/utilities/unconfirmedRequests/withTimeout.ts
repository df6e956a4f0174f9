/** Waits for what only helps, and not for long, as a person waits as well. `longest` is in milliseconds. */
export const withTimeout = async <Answer>(
  answer: Promise<Answer>,
  longest = 5000,
): Promise<Answer | undefined> => {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    patience = setTimeout(resolve, longest, undefined);
  });
  return Promise.race([answer.catch(() => undefined), end]).finally(() => clearTimeout(patience));
};
