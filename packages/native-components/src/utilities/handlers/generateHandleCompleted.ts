/** Creates a handler that calls `callback` if the response to a mutation contains the mutation's own field. */
export const generateHandleCompleted =
  <Field extends string>({ callback, mutation }: { callback: () => void; mutation: Field }) =>
  (data?: { readonly [Name in Field]?: unknown } | null): void => {
    if (data?.[mutation]) callback();
  };
