/** Waits five seconds at most for what only helps: the person has waited for an answer already. */
export const waitBriefly = async <Answer>(answer: Promise<Answer>): Promise<Answer | undefined> => {
  let patience: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<undefined>((resolve) => {
    patience = setTimeout(resolve, 5000, undefined);
  });
  return Promise.race([answer.catch(() => undefined), end]).finally(() => clearTimeout(patience));
};
