import { useFocusEffect } from "@react-navigation/native";

/**
 * Refetches a list when the member returns to it, because they may have booked or saved more classes on the pages that it opens.
 */
export const useRefetchOnFocus = (refetch: () => unknown): void =>
  useFocusEffect(() => {
    refetch();
  });
