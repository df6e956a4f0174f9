import type { ErrorLike } from "@apollo/client";
import { useIsOpen } from "@quorvale/hooks";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { showErrorAlert } from "../../utilities/errors";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";

export type Subscription = {
  readonly id: number;
  readonly cancelsAtPeriodEnd: boolean | null;
  readonly currentPeriodEndTime: number | null;
};

type Member = { readonly instructorSubscriptions: readonly Subscription[] | null };

type SubscriptionMutation = (variables: {
  input: { subscriptionId: number };
}) => Promise<{ error?: ErrorLike }>;

type Options = {
  cancel: SubscriptionMutation;
  renew: SubscriptionMutation;
  /** Called after the server has accepted the change. */
  onChanged: (change: "cancel" | "renew") => void;
  /** Refetches the member. */
  refetch: () => Promise<{ data?: { user: Member | null }; error?: ErrorLike }>;
  subscription?: Subscription | null;
};

/**
 * Cancels a member's subscription to an instructor, or renews a cancelled one. `SubscriptionConfirm` asks for
 * confirmation first.
 */
export const useSubscriptionChange = ({ cancel, onChanged, refetch, renew, subscription }: Options) => {
  const [visible, { setClosed, setOpen }] = useIsOpen(false);
  const [onConfirm, isChanging] = useExclusiveAction(async () => {
    setClosed();
    if (!subscription) return;
    const change = subscription.cancelsAtPeriodEnd ? "renew" : "cancel";
    const { error } = await sendAndVerify({
      isApplied: ({ instructorSubscriptions }: Member) => {
        const latest = instructorSubscriptions?.find(({ id }) => id === subscription.id);
        const isRenewing = latest?.cancelsAtPeriodEnd === false;
        return change === "renew" ? isRenewing : !isRenewing;
      },
      refetch,
      send: () => ({ cancel, renew })[change]({ input: { subscriptionId: subscription.id } }),
    });
    // Shows the error even if the member has left the screen. Otherwise, they would think that the change was
    // made.
    if (error) showErrorAlert(error);
    else onChanged(change);
  });
  return {
    confirmProps: { onClose: setClosed, onConfirm, subscription, visible },
    isChanging,
    openConfirm: setOpen,
  };
};
