import { type PropsWithChildren, useState } from "react";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { omit } from "../../utilities/records";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/** Stores the selection for the whole app, so that each screen can place the list of cards and the pay button independently. */
export const PaymentMethodSelectionProvider = ({ children }: PropsWithChildren) => {
  const [selections, setSelections] = useState<Readonly<Record<string, PaymentMethodSelectionState>>>({});
  const [pay, isPaying] = useExclusiveAction((startPayment: () => Promise<void>) => startPayment());
  return (
    <PaymentMethodSelectionContext
      value={{
        changeSelection: (screenKey, changes) =>
          setSelections((current) => ({
            ...current,
            [screenKey]: { ...(current[screenKey] ?? INITIAL_STATE), ...changes },
          })),
        isPaying,
        pay,
        removeSelection: (screenKey) => setSelections((current) => omit(current, screenKey)),
        selections,
      }}
    >
      {children}
    </PaymentMethodSelectionContext>
  );
};
