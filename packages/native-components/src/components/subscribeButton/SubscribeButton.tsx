import { ContainedButton } from "../containedButton";
import type { PillButtonProps } from "../pillButton";
import type { InstructorProduct, InstructorSubscription } from "./SubscribeButton.operations";
import { getButtonText, getIsSubscribed } from "./SubscribeButton.utils";

export type SubscribeButtonLook = Pick<PillButtonProps, "isFullWidth" | "size"> & {
  /** Whether the button also says what a month costs. */
  includePrice?: boolean;
};

type SubscribeButtonProps = SubscribeButtonLook & {
  instructorProduct: InstructorProduct;
  isCancelling: boolean;
  isRenewing: boolean;
  onPress: () => void;
  subscription?: InstructorSubscription | null;
};

const { COLORS, ICON_TYPES } = ContainedButton;

export const SubscribeButton = ({
  includePrice = true,
  instructorProduct,
  isCancelling,
  isRenewing,
  subscription,
  ...props
}: SubscribeButtonProps) => {
  const isLoading = isCancelling || isRenewing;
  const isRunning = getIsSubscribed(subscription) && !subscription?.cancelsAtPeriodEnd;
  return (
    <ContainedButton
      {...props}
      color={isLoading || isRunning ? COLORS.gray : COLORS.pink}
      icon={!isLoading && isRunning ? "crown" : null}
      iconType={ICON_TYPES.leading}
      isLoading={isLoading}
    >
      {getButtonText({ includePrice, instructorProduct, isCancelling, isRenewing, subscription })}
    </ContainedButton>
  );
};
