type Input = { readonly first: number; readonly productId: number };

/** Unlike other lists this one goes on behind a subscription, not behind a number of them. */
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
