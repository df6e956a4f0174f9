import { skipToken, useQuery } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { use } from "react";
import { useSelector } from "react-redux";
import { AlertContext } from "../../context/alert";
import { PayDropInPriceContext } from "../../context/payDropInPrice";
import { useSendMutation } from "../../graphql";
import type { RootState } from "../../reduxStore";
import { calendarEventMutation } from "../../utilities/calendar";
import { PayDropInFee } from "./PayDropInFee";
import { classQuery, purchaseClassMutation } from "./PayDropInFee.operations";
import { generateOnPurchase } from "./PayDropInFee.utils";

export const PayDropInFeeDataLayer = () => {
  const calendarId = useSelector(({ user }: RootState) => user.calendarId);
  const { onOpen } = use(AlertContext);
  const { classId, onClose, onPurchased } = use(PayDropInPriceContext);
  const [hasAgreedToTerms, { toggle }] = useIsOpen(false);
  const { data } = useQuery(
    classQuery,
    classId == null ? skipToken : { variables: { input: { id: classId } } },
  );
  const [storeCalendarEvent] = useSendMutation(calendarEventMutation);
  const [purchaseClass, isPurchasing] = useSendMutation(purchaseClassMutation, {
    refetchQueries: ["Attendees_classScheduledAttendeesFeed"],
  });
  const purchasedClass = data?.class;
  const onFailed = () => {
    onClose();
    onOpen({ isOpen: true, messageText: "Something went wrong", titleText: "Oops!" });
  };
  return (
    <PayDropInFee
      hasAgreedToTerms={hasAgreedToTerms}
      isPurchasing={isPurchasing}
      onClose={onClose}
      onPurchase={
        purchasedClass
          ? generateOnPurchase({
              calendarId,
              onFailed,
              onPurchased,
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
