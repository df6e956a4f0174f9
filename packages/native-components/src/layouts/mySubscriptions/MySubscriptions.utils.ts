import { alert } from "@quorvale/device";
import { getActivePlan, getPlanName } from "../../utilities/plans";
import type { Member } from "./MySubscriptions.operations";

/** When a cancelled plan ends: immediately, or otherwise with its billing period. */
export type Cancellation = { cancelImmediately: boolean };

const NO_ACCESS = "you will no longer be able to attend";

const getCancelPrompt = ({ planName, status }: { planName: string; status?: string | null }) => {
  if (status === "trialing") {
    return {
      cancelImmediately: true,
      confirmText: "Cancel Trial",
      dismissText: "Nevermind",
      message: `If you cancel your trial, ${NO_ACCESS} Live or On-Demand classes. This will take effect immediately.`,
      title: "Your Trial will be Canceled Immediately!",
    };
  }
  const lostAccess = planName === "Virtual" ? "Live or On-Demand classes" : "any of our partners";
  return {
    cancelImmediately: false,
    confirmText: "Cancel Subscription",
    dismissText: "Dismiss",
    message: `If you cancel your subscription, ${NO_ACCESS} ${lostAccess}.`,
    title: "Do you want to cancel your subscription?",
  };
};

/**
 * Returns a function that asks the member to confirm the cancellation. The plan ends when the prompt says so,
 * even if the member's trial has run out in the meantime.
 */
export const generateHandlePressCancel =
  ({
    isCancelling,
    onCancel,
    ...plan
  }: {
    isCancelling: boolean;
    onCancel: (input: Cancellation) => void;
    planName: string;
    status?: string | null;
  }) =>
  (): void => {
    if (isCancelling) return;
    const { cancelImmediately, confirmText, dismissText, message, title } = getCancelPrompt(plan);
    alert(
      title,
      message,
      [
        { style: "cancel", text: dismissText },
        {
          onPress: () => onCancel({ cancelImmediately }),
          style: cancelImmediately ? "destructive" : "default",
          text: confirmText,
        },
      ],
      { cancelable: true },
    );
  };

/**
 * Returns what the screen shows about the member's plan. Only the manager can change a group plan. Despite
 * its name, `parent` is set for the manager and null for the other members.
 */
export const getPlanDetails = ({ parent, ...member }: Pick<Member, "parent" | "subscription">) => {
  const subscription = getActivePlan(member);
  const plan = subscription?.plan;
  const isLegacy = plan === "LEGACY";
  return {
    cancelsAtPeriodEnd: subscription?.cancelsAtPeriodEnd ?? false,
    isCorporate: plan === "CORPORATE",
    isLegacy,
    isOwner: isLegacy && parent != null,
    isPaidUser: subscription != null,
    nextBillingDate: subscription?.nextBillingDate,
    planName: subscription ? getPlanName(plan) : "No plan",
    status: subscription?.status,
  };
};

export type PlanDetails = ReturnType<typeof getPlanDetails>;
