import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { SilentFailure } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { tellFailure } from "../../utilities/failures";
import { createLostRequest } from "../../utilities/lostAnswers";
import { OUTCOME_UNKNOWN } from "../../utilities/plans";

/** Remembers a payment until its answer comes. `purchase` names what is bought, such as `Class:7`. */
export const useLostPayment = (purchase: string) =>
  createLostRequest<object>(`${useAuthorizedUserId()}:Payment:${purchase}`);

/** Whether an earlier press may have paid. */
export type LostPayment = { read: () => Promise<object | undefined> };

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
