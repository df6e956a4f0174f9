/*
 * Picks one of three outcomes from the end of the refund period: no line without an end time, a
 * warning once that time has passed, and otherwise the text about free cancellation.
 */
import { useIsPast } from "../../../hooks/useIsPast";
import { getFreeCancellationText, getNoRefundHours } from "../../../utilities/prices";
import { Text } from "../../text";
import { stylesheets } from "./PayDropInFee.styles";
import type { PurchasedClass } from "./PayDropInFee.utils";

/** Tells the member until when they can cancel for a refund. */
export const RefundLine = ({ instructor2, refundEndTime }: PurchasedClass) => {
  // Runs before the early return, because React needs the same hooks in the same order on each
  // render.
  const isNonRefundable = useIsPast(refundEndTime);
  if (refundEndTime == null) return null;
  return (
    <Text size="body2" style={stylesheets.main.refund}>
      {isNonRefundable
        ? `You’re booking within ${getNoRefundHours(instructor2)} hours. This transaction will be non-refundable.`
        : getFreeCancellationText(refundEndTime)}
    </Text>
  );
};
