import { type PropsWithChildren, useState } from "react";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { omit } from "../../utilities/records";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/** One place for the whole app, so that a screen can put the cards and the pay button wherever it likes. */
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
