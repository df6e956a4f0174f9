/*
 * Draws the subscribe button from values that its caller has already loaded. The subscription's
 * state decides the colour, the icon and, through `getButtonText`, the label. It keeps no state of
 * its own and passes presses on to the caller.
 */
import { ContainedButton } from "../containedButton";
import type { PillButtonProps } from "../pillButton";
import type { InstructorProduct, InstructorSubscription } from "./SubscribeButton.operations";
import { getButtonText, getIsSubscribed } from "./SubscribeButton.utils";

export type SubscribeButtonBaseProps = Pick<PillButtonProps, "isFullWidth" | "size"> & {
  /** Whether the label includes the monthly price. */
  includePrice?: boolean;
};

type SubscribeButtonProps = SubscribeButtonBaseProps & {
  instructorProduct: InstructorProduct;
  /**
   * Comes before `isRenewing` and the subscription's state when the label is chosen.
   */
  isCancelling: boolean;
  /** True while a change that the member has confirmed is being sent. */
  isDisabled: boolean;
  isRenewing: boolean;
  onPress: () => void;
  subscription?: InstructorSubscription | null;
};

const { COLORS, ICON_TYPES } = ContainedButton;

export const SubscribeButton = ({
  includePrice = true,
  instructorProduct,
  isCancelling,
  isDisabled,
  isRenewing,
  subscription,
  ...props
}: SubscribeButtonProps) => {
  // A subscription that is set to end is still active, but counts as not renewing here. The button
  // is then pink without a crown, like one for a new subscription, and its label starts with
  // "Renew".
  const willRenew = getIsSubscribed(subscription) && !subscription?.cancelsAtPeriodEnd;
  return (
    <ContainedButton
      {...props}
      color={willRenew ? COLORS.gray : COLORS.pink}
      icon={!isDisabled && willRenew ? "crown" : null}
      iconType={ICON_TYPES.leading}
      isDisabled={isDisabled}
      isLoading={isDisabled}
    >
      {getButtonText({ includePrice, instructorProduct, isCancelling, isRenewing, subscription })}
    </ContainedButton>
  );
};
