type FetchMore<Input> = (options: { variables: { input: Input & { offset: number } } }) => unknown;

/** Returns a handler for "Show More", which fetches the next page. */
export const generateFetchMore =
  <Input extends object>({
    array,
    fetchMore,
    hasMore,
    isLoading,
    variables,
  }: {
    array: readonly unknown[];
    fetchMore: FetchMore<Input>;
    hasMore: boolean;
    isLoading: boolean;
    variables: Input;
  }) =>
  (): void => {
    if (hasMore && !isLoading) fetchMore({ variables: { input: { ...variables, offset: array.length } } });
  };
