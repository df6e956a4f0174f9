import { useExclusiveAction } from "./useExclusiveAction";
import { useIsPageOnTop } from "./useIsPageOnTop";

/**
 * Returns a function that refreshes a list, and whether its spinner is shown. An iPhone can't end the spinner
 * on a covered page, where it would stay forever. So the spinner already ends when another page opens.
 */
export const usePullToRefresh = (refetch: () => Promise<unknown>) => {
  const [refresh, isRefreshing] = useExclusiveAction(() => refetch());
  const isPageOnTop = useIsPageOnTop();
  return [refresh, isRefreshing && isPageOnTop] as const;
};
