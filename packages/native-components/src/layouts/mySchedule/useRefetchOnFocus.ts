import { useFocusEffect } from "@react-navigation/native";

/** On the pages that a list leads to more can be booked and saved, which has to be there when the person comes back. */
export const useRefetchOnFocus = (refetch: () => unknown): void =>
  useFocusEffect(() => {
    refetch();
  });
