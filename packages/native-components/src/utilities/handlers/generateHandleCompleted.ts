/**
 * Creates a handler for the response to a mutation. It calls `callback` if the mutation has returned a
 * result.
 */
export const generateHandleCompleted =
  <Field extends string>({ callback, mutation }: { callback: () => void; mutation: Field }) =>
  (data?: { readonly [Name in Field]?: unknown } | null): void => {
    if (data?.[mutation]) callback();
  };
