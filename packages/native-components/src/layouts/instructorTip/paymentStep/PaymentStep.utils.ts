import type { ErrorLike } from "@apollo/client";
import { generateHandleCardError } from "../../../components/paymentMethodSubmit";
import { isRejected, type VariablesOf } from "../../../graphql";
import type { leaveTipMutation } from "./PaymentStep.operations";

type TipInput = VariablesOf<typeof leaveTipMutation>["input"];

/** Unknown when no answer came: the server may have charged the card all the same. */
export type TipOutcome = "SENT" | "UNKNOWN";

/** None until it is known whether there are cards to select from. */
export const getTitle = ({
  isLoading,
  paymentMethods,
}: {
  isLoading: boolean;
  paymentMethods?: readonly unknown[] | null;
}): string | undefined => {
  if (paymentMethods?.length) return "Select Card";
  return isLoading ? undefined : "Add Credit Card";
};

/** Sends the tip once. A refusal is told at once, and the member may try again. */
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
        messageText: `It may have reached ${instructorName} all the same. Please look at your card’s latest payments before you send another one.`,
        titleText: "We don’t know whether your tip was sent",
      };
