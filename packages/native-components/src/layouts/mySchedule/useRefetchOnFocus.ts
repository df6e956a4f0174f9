import { useFocusEffect } from "@react-navigation/native";

/**
 * Refetches a list whenever its screen gets focus. The member may have booked or saved classes on other
 * screens.
 */
export const useRefetchOnFocus = (refetch: () => unknown): void =>
  useFocusEffect(() => {
    refetch();
  });
