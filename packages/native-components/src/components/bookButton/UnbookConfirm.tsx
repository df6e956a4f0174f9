import { useIsPast } from "../../hooks/useIsPast";
import { formatDropInPrice, getNoRefundText } from "../../utilities/prices";
import { getVenueBookingUrl } from "../../utilities/urls";
import { Confirm } from "../confirm";
import { ContainedButton } from "../containedButton";
import { OutlinedButton } from "../outlinedButton";
import { Text } from "../text";
import type { BookButtonClass } from "./BookButton.fragments";
import { styles } from "./BookButton.styles";
import { getUnbookMessage } from "./BookButton.utils";

/**
 * Tells the member whether they get a refund, or that they must also cancel on the venue's web site. Renders
 * nothing if neither applies.
 */
const UnbookMessage = (bookedClass: BookButtonClass) => {
  const { format, gym, instructor2, refundEndTime } = bookedClass;
  const isNonRefundable = useIsPast(refundEndTime);
  if (getVenueBookingUrl(gym?.scheduleURL)) {
    return (
      <Text style={styles.refund}>
        If you reserved your spot on the venue’s website, please cancel it there as well.
      </Text>
    );
  }
  if (gym || format === "LIVE_STREAM") return null;
  return (
    <Text style={styles.refund}>
      {isNonRefundable
        ? getNoRefundText(instructor2)
        : `You’ll be refunded ${formatDropInPrice(bookedClass)}`}
    </Text>
  );
};

type UnbookConfirmProps = {
  bookedClass: BookButtonClass;
  isLoading: boolean;
  onClose: () => void;
  onRemove: () => void;
};

export const UnbookConfirm = ({ bookedClass, isLoading, onClose, onRemove }: UnbookConfirmProps) => (
  <Confirm
    buttons={[
      <OutlinedButton isDisabled={isLoading} key="remove" onPress={onRemove} size="CONDENSED">
        {isLoading ? "Removing" : "Remove"}
      </OutlinedButton>,
      <ContainedButton isDisabled={isLoading} key="cancel" onPress={onClose} size="CONDENSED">
        Cancel
      </ContainedButton>,
    ]}
    isSending={isLoading}
    messageText={getUnbookMessage(bookedClass)}
    onCloseConfirm={onClose}
    titleText="Remove from schedule"
    visible
  >
    <UnbookMessage {...bookedClass} />
  </Confirm>
);
