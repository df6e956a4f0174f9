import { getProductPrice } from "../../utilities/prices";
import type { InstructorProduct, InstructorSubscription } from "./SubscribeButton.operations";

/** Whether the subscription is paid or on trial. If it couldn't be charged, the member can buy it again. */
export const getIsSubscribed = (subscription?: Pick<InstructorSubscription, "status"> | null): boolean =>
  subscription?.status === "active" || subscription?.status === "trialing";

/**
 * Returns the member's subscription to the product. Prefers an active one, because the list may also contain
 * ended ones.
 */
export const getUserSubscriptionToInstructor = ({
  instructorProduct,
  instructorSubscriptions,
}: {
  instructorProduct?: Pick<InstructorProduct, "id"> | null;
  instructorSubscriptions?: readonly InstructorSubscription[] | null;
}): InstructorSubscription | undefined => {
  const matching = instructorSubscriptions?.filter(
    (subscription) => subscription.instructorProduct?.id === instructorProduct?.id,
  );
  return matching?.find(getIsSubscribed) ?? matching?.[0];
};

export const getButtonText = ({
  includePrice,
  instructorProduct,
  isCancelling,
  isRenewing,
  subscription,
}: {
  includePrice: boolean;
  instructorProduct: InstructorProduct;
  isCancelling: boolean;
  isRenewing: boolean;
  subscription?: InstructorSubscription | null;
}): string => {
  if (isCancelling) return "Unsubscribing...";
  if (isRenewing) return "Renewing...";
  const isSubscribed = getIsSubscribed(subscription);
  if (isSubscribed && !subscription?.cancelsAtPeriodEnd) return "Subscribed";
  const verb = isSubscribed ? "Renew" : "Subscribe";
  return includePrice ? `${verb} for ${getProductPrice({ product: instructorProduct })}` : verb;
};
