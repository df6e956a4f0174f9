import type { ErrorLike } from "@apollo/client";
import { isRejected, type VariablesOf } from "../../../graphql";
import { generateHandleCardError } from "../../paymentMethodSubmit";
import type { leaveTipMutation } from "./PaymentStep.operations";

type TipInput = VariablesOf<typeof leaveTipMutation>["input"];

/** "UNKNOWN" means that no response arrived. The server may have charged the card anyway. */
export type TipOutcome = "SENT" | "UNKNOWN";

/** Returns the title of the payment step, or undefined while the member's saved cards are loading. */
export const getPaymentStepTitle = ({
  isLoading,
  paymentMethods,
}: {
  isLoading: boolean;
  paymentMethods?: readonly unknown[] | null;
}): string | undefined => {
  if (paymentMethods?.length) return "Select Card";
  return isLoading ? undefined : "Add Credit Card";
};

/**
 * Returns a function that sends the tip. If the server rejects the tip, an alert appears and the member can
 * try again.
 */
export const generateLeaveTip =
  ({
    leaveTip,
    onOutcomeUnknown,
    tip,
  }: {
    leaveTip: (variables: { input: TipInput }) => Promise<{ error?: ErrorLike }>;
    onOutcomeUnknown: () => void;
    tip: Omit<TipInput, "paymentMethodId">;
  }) =>
  async (paymentMethodId: string) => {
    const { error } = await leaveTip({ input: { ...tip, paymentMethodId } });
    if (error && isRejected(error)) generateHandleCardError({ error })();
    else if (error) onOutcomeUnknown();
    return { error };
  };

export const getOutcomeTexts = ({
  amount,
  instructorName,
  outcome,
}: {
  amount: number;
  instructorName: string;
  outcome: TipOutcome;
}) =>
  outcome === "SENT"
    ? { messageText: `$${amount} tip sent to ${instructorName}`, titleText: "Success!" }
    : {
        messageText: `It may still have reached ${instructorName}. Please check your card for a recent charge before you send another tip.`,
        titleText: "We’re not sure if your tip was sent",
      };
