import { useFocusEffect } from "@react-navigation/native";

/** Refetches a list whenever its screen gets focus, because the member may have booked or saved more classes on other screens. */
export const useRefetchOnFocus = (refetch: () => unknown): void =>
  useFocusEffect(() => {
    refetch();
  });
