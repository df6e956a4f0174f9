import type { ErrorLike } from "@apollo/client";
import { canStillComplete, createUnconfirmedRequestStore } from "../utilities/unconfirmedRequests";
import { useAuthorizedUserId } from "./member";

type Plan = { readonly id: number } | null | undefined;

/**
 * Remembers that the member has cancelled their plan, until the server confirms it. The request doesn't say which plan it
 * cancels. So if it reaches the server late, it could cancel a new plan.
 */
export const useUnconfirmedCancellation = () => {
  const userId = useAuthorizedUserId();
  const request = createUnconfirmedRequestStore<{ planId?: number }>(`${userId}:Cancellation`);
  return {
    /**
     * Finds out whether a cancellation has succeeded although its response was lost. `plan` is the member's current plan on the
     * server. Returns undefined if there was no such cancellation, or if it didn't succeed.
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
