import type { ErrorLike } from "@apollo/client";
import { canStillComplete, createUnconfirmedRequestStore } from "../utilities/unconfirmedRequests";
import { useAuthorizedUserId } from "./member";

type Plan = { readonly id: number } | null | undefined;

/**
 * Remembers that the member has cancelled their plan, until the server confirms the cancellation. This matters because the
 * request doesn't name the plan. If it reaches the server late, it cancels the plan that the member has by then, which may be a
 * new one.
 */
export const useUnconfirmedCancellation = () => {
  const userId = useAuthorizedUserId();
  const request = createUnconfirmedRequestStore<{ planId?: number }>(`${userId}:Cancellation`);
  return {
    /**
     * Finds out whether a cancellation without a response has succeeded. `plan` is the plan that the member has on the server
     * now. Returns undefined if there is no such cancellation, or if it didn't succeed.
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
