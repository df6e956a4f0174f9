import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { SilentFailure } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { tellFailure } from "../../utilities/failures";
import { askToRepeat, createLostRequest, mayComeLate } from "../../utilities/lostAnswers";
import { OUTCOME_UNKNOWN } from "../../utilities/plans";

/** Remembers a payment until its answer comes. `purchase` names what is bought, such as `Class:7`. */
export const useLostPayment = (purchase: string) =>
  createLostRequest<object>(`${useAuthorizedUserId()}:Payment:${purchase}`);

/** Whether an earlier press may have paid. */
export type LostPayment = { read: () => Promise<{ time: number } | undefined> };

/**
 * The `validationCallback` for what the server would charge twice. `confirm` asks it whether the offer still holds. As long as an
 * earlier payment may still arrive, the server can't tell that there was none, and the member is asked, too.
 */
export const confirmPayment = async (
  lostPayment: LostPayment,
  confirm: () => Promise<boolean>,
): Promise<boolean> => {
  if (!(await confirm())) return false;
  const lost = await lostPayment.read();
  if (!lost || !mayComeLate(lost.time)) return true;
  const shouldPay = await askToRepeat(
    "Your last payment may still go through",
    "If you pay again now, you may be charged twice. We’ll know in three minutes at the latest.",
    "Pay Again",
  );
  // Whoever waits before they answer may have paid by now.
  return shouldPay && confirm();
};

/** Tells of a payment whose answer got lost. `loss` is what has ended for it. */
export const tellOutcomeUnknown = (error?: ErrorLike, loss?: string): void => {
  if (error instanceof SilentFailure) return;
  alert("No answer came", loss ? `${loss} ${OUTCOME_UNKNOWN}` : OUTCOME_UNKNOWN);
};

/**
 * For a `validationCallback` that couldn't ask the server whether the offer still holds. Nothing was sent now, but an earlier
 * press may have paid.
 */
export const tellNotCharged = async (
  error: ErrorLike | undefined,
  lostPayment: LostPayment,
): Promise<void> => {
  if (await lostPayment.read()) tellOutcomeUnknown(error);
  else tellFailure(error, undefined, "You haven’t been charged. Please check your connection and try again.");
};
