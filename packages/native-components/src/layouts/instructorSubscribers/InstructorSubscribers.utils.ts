type Input = { readonly first: number; readonly productId: number };

/**
 * Returns a function that fetches the next page. Here, `offset` is the id of the last loaded subscription,
 * not a number of rows.
 */
export const generateFetchMore =
  ({
    fetchMore,
    hasMore,
    isLoading,
    subscribers,
    variables,
  }: {
    fetchMore: (options: { variables: { input: Input & { offset?: number } } }) => unknown;
    hasMore: boolean;
    isLoading: boolean;
    subscribers: readonly { readonly id: number }[];
    variables: Input;
  }) =>
  (): void => {
    if (!hasMore || isLoading) return;
    const last = subscribers.at(-1);
    fetchMore({ variables: { input: { ...variables, ...(last && { offset: last.id }) } } });
  };
