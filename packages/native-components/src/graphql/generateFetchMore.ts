type FetchMore<Input> = (options: { variables: { input: Input & { offset: number } } }) => unknown;

/** The handler of "Show More": asks for the page behind the rows that are shown. */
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
