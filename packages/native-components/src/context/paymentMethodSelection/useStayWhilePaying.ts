import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { use } from "react";
import { useStore } from "react-redux";
import type { RootState } from "../../reduxStore";
import { PaymentMethodSelectionContext } from "./PaymentMethodSelectionContext";

/** Keeps a screen open while somebody pays on it, so that they learn the outcome. The end of their session closes it. */
export const useStayWhilePaying = (): void => {
  const { isPaying } = use(PaymentMethodSelectionContext);
  const navigation = useNavigation();
  const store = useStore<RootState>();
  usePreventRemove(isPaying, ({ data }) => {
    if (store.getState().user.authorizedUserId == null) navigation.dispatch(data.action);
  });
};
