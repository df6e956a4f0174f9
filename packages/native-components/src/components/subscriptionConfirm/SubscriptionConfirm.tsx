/*
 * Words the question that a member answers before a subscription changes. `cancelsAtPeriodEnd`
 * selects the dialog: renewing if the subscription is set to end, cancelling otherwise. Both
 * dialogs hand the answer to the callbacks, which `useSubscriptionChange` provides, so nothing is
 * sent from here.
 */
import dayjs from "dayjs";
import { Confirm } from "../confirm";
import { ContainedButton } from "../containedButton";
import { OutlinedButton } from "../outlinedButton";
import type { Subscription } from "./useSubscriptionChange";

type SubscriptionConfirmProps = {
  /** The instructor's first name. */
  name: string;
  onClose: () => void;
  onConfirm: () => void;
  subscription?: Subscription | null;
  visible: boolean;
};

/**
 * Asks the member to confirm that they want to cancel their subscription to an instructor, or to renew a
 * cancelled one.
 */
export const SubscriptionConfirm = ({
  name,
  onClose,
  onConfirm,
  subscription,
  ...props
}: SubscriptionConfirmProps) => {
  // Without a subscription both values are undefined, which selects the cancel dialog.
  // `useSubscriptionChange` likewise treats a null `cancelsAtPeriodEnd` as a cancellation, so the
  // text and the change agree.
  const { cancelsAtPeriodEnd, currentPeriodEndTime } = subscription ?? {};
  // The time is in Unix seconds and is shown in the device's time zone: 86400 is "Jan 2, 1970" in
  // UTC. The fallback is worded to fit after both "on" and "after".
  const date =
    currentPeriodEndTime == null
      ? "the last day of your billing period"
      : dayjs.unix(currentPeriodEndTime).format("MMM D, YYYY");
  // `props` carries `visible`, so both dialogs open and close with the same state.
  const sharedProps = { buttonDirection: Confirm.BUTTON_DIRECTIONS.row, onCloseConfirm: onClose, ...props };
  return cancelsAtPeriodEnd ? (
    <Confirm
      {...sharedProps}
      messageText={`You are about to renew your subscription to ${name}. You will be billed on ${date}.`}
      onCancel={onClose}
      onConfirm={onConfirm}
      titleText="Are you sure?"
    />
  ) : (
    <Confirm
      {...sharedProps}
      buttons={[
        // The highlighted button keeps the subscription.
        <ContainedButton key="no" onPress={onClose} size="CONDENSED">
          No
        </ContainedButton>,
        <OutlinedButton key="yes" onPress={onConfirm} size="CONDENSED">
          Yes
        </OutlinedButton>,
      ]}
      messageText={`You’ll no longer have access to ${name}’s subscriber-only content after ${date}.`}
      titleText={`Cancel your subscription to ${name}?`}
    />
  );
};
