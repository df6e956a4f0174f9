import type { CardFieldHandle } from "@quorvale/device";
import { type PropsWithChildren, useEffect, useRef, useState } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { useOnePress } from "../../hooks/useOnePress";
import {
  INITIAL_STATE,
  PaymentMethodSelectionContext,
  type PaymentMethodSelectionState,
} from "./PaymentMethodSelectionContext";

/** One choice for the whole app, so that a screen can put the cards and the pay button wherever it likes. */
export const PaymentMethodSelectionProvider = ({ children }: PropsWithChildren) => {
  const authorizedUserId = useAuthorizedUserId();
  const paymentSelectionRef = useRef<CardFieldHandle>(null);
  const [selection, setSelection] = useState(INITIAL_STATE);
  const [pay, isPaying] = useOnePress((payment: () => Promise<void>) => payment());
  const change = (changes: Partial<PaymentMethodSelectionState>) =>
    setSelection((current) => ({ ...current, ...changes }));
  const resetPaymentMethodSelections = () => setSelection(INITIAL_STATE);
  // Nobody pays with the card that the person before has chosen.
  useEffect(() => resetPaymentMethodSelections, [authorizedUserId]);
  return (
    <PaymentMethodSelectionContext
      value={{
        ...selection,
        isPaying,
        pay,
        paymentSelectionRef,
        resetPaymentMethodSelections,
        setNewCardIsValid: (newCardIsValid) => change({ newCardIsValid }),
        setSelectedPaymentMethod: (selectedPaymentMethod) => change({ selectedPaymentMethod }),
        setShouldSaveNewCard: (shouldSaveNewCard) => change({ shouldSaveNewCard }),
        setShouldSetAsDefault: (shouldSetAsDefault) => change({ shouldSetAsDefault }),
        setShouldUseNewPaymentMethod: (shouldUseNewPaymentMethod) => change({ shouldUseNewPaymentMethod }),
      }}
    >
      {children}
    </PaymentMethodSelectionContext>
  );
};
