import { type PropsWithChildren, useState } from "react";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { omit } from "../../utilities/records";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/**
 * Stores what the member has chosen on each payment screen. The list of cards and the pay button share this
 * choice, so they can be in different parts of the screen.
 */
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
