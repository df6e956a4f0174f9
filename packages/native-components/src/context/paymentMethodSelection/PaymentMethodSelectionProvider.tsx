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
  const [pay, isPaying] = useExclusiveAction((payment: () => Promise<void>) => payment());
  return (
    <PaymentMethodSelectionContext
      value={{
        changeSelection: (screen, changes) =>
          setSelections((current) => ({
            ...current,
            [screen]: { ...(current[screen] ?? INITIAL_STATE), ...changes },
          })),
        isPaying,
        pay,
        removeSelection: (screen) => setSelections((current) => omit(current, screen)),
        selections,
      }}
    >
      {children}
    </PaymentMethodSelectionContext>
  );
};
