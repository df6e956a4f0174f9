import { skipToken, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { use } from "react";
import { useSelector } from "react-redux";
import { PayDropInPriceContext } from "../../../context/payDropInPrice";
import { useSendMutation } from "../../../graphql";
import type { RootState } from "../../../reduxStore";
import { calendarEventMutation } from "../../../utilities/calendar";
import { PayDropInFee } from "./PayDropInFee";
import { classQuery, purchaseClassMutation } from "./PayDropInFee.operations";
import { generateOnPurchase } from "./PayDropInFee.utils";

export const PayDropInFeeDataLayer = () => {
  const calendarId = useSelector(({ user }: RootState) => user.calendarId);
  const { classId, onClose, onPurchased, onRefused } = use(PayDropInPriceContext);
  const [hasAgreedToTerms, { toggle }] = useIsOpen(false);
  const { data, loading } = useQuery(
    classQuery,
    classId == null ? skipToken : { variables: { input: { id: classId } } },
  );
  const [storeCalendarEvent] = useSendMutation(calendarEventMutation);
  const [purchaseClass, isPurchasing] = useSendMutation(purchaseClassMutation, {
    refetchQueries: ["Attendees_classScheduledAttendeesFeed"],
  });
  const purchasedClass = data?.class;
  // What the cache held may name an old price.
  const isOnSale = !loading && !purchasedClass?.isAttending;
  return (
    <PayDropInFee
      hasAgreedToTerms={hasAgreedToTerms}
      isPurchasing={isPurchasing}
      onClose={onClose}
      onPurchase={
        purchasedClass && isOnSale
          ? generateOnPurchase({
              calendarId,
              onPurchased,
              onRefused: (error) => {
                onClose();
                onRefused(error);
              },
              purchaseClass,
              purchasedClass,
              storeCalendarEvent,
            })
          : undefined
      }
      purchasedClass={purchasedClass}
      toggleHasAgreedToTerms={toggle}
    />
  );
};
