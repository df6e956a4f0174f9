import type { ErrorLike } from "@apollo/client";
import { canStillComplete, createUnconfirmedRequestStore } from "../utilities/unconfirmedRequests";
import { useAuthorizedUserId } from "./member";

type Plan = { readonly id: number } | null | undefined;

/**
 * Remembers that the member has cancelled their plan, until the server confirms it. The request doesn't say
 * which plan it cancels. So if it reaches the server late, it could cancel a new plan.
 */
export const useUnconfirmedCancellation = () => {
  const userId = useAuthorizedUserId();
  const request = createUnconfirmedRequestStore<{ planId?: number }>(`${userId}:Cancellation`);
  return {
    /**
     * Finds out whether the last cancellation has succeeded, if its response was lost. `plan` is the member's
     * current plan on the server. Returns:
     * - "DONE" if the server has cancelled the plan
     * - "UNKNOWN" if the member still has the plan, but the server may still be working on the cancellation
     * - undefined if the cancellation has failed, or if no response was lost
     */
    findOutcome: async (plan: Plan): Promise<"DONE" | "UNKNOWN" | undefined> => {
      const cancellation = await request.read();
      if (!cancellation) return undefined;
      const isSamePlan = plan?.id === cancellation.planId;
      if (plan && isSamePlan && canStillComplete(cancellation.time)) return "UNKNOWN";
      await request.clear();
      return isSamePlan ? undefined : "DONE";
    },
    send: <Outcome extends { error?: ErrorLike }>(plan: Plan, send: () => Promise<Outcome>) =>
      request.send({ planId: plan?.id }, send),
  };
};
