import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import dayjs from "dayjs";
import { isRejected, type ResultOf, type VariablesOf } from "../../../graphql";
import { addBookedClassToCalendar } from "../../../utilities/calendar";
import { formatDropInPrice } from "../../../utilities/prices";
import {
  showNotChargedAlert,
  showPaymentUnknownAlert,
  type UnconfirmedPayment,
} from "../../paymentMethodSubmit";
import { getBookingClosedText, getText } from "../BookButton.utils";
import type { classQuery, purchaseClassMutation } from "./PayDropInFee.operations";

export type PurchasedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

/** Returns whether the class can be bought, and the text of the pay button. */
export const getPurchaseState = (
  purchasedClass: PurchasedClass,
  isOver = Date.now() > (purchasedClass.endTime ?? Number.POSITIVE_INFINITY) * 1000,
) => {
  const closedText = getBookingClosedText(purchasedClass, isOver);
  const isOnSale = closedText === null && !purchasedClass.isAttending;
  const price = formatDropInPrice(purchasedClass);
  return {
    isOnSale,
    text: isOnSale ? `Purchase class for ${price}` : (closedText ?? getText(purchasedClass)),
  };
};

/**
 * Describes what has changed since the class was shown, or returns an empty text. The result completes the
 * sentence "This class now …".
 */
const getChangesText = (latest: PurchasedClass, shown: PurchasedClass): string => {
  const price = formatDropInPrice(latest);
  const { startTime } = latest;
  return [
    price !== formatDropInPrice(shown) && `costs ${price}`,
    startTime != null &&
      startTime !== shown.startTime &&
      `begins on ${dayjs.unix(startTime).format("dddd, MMM D [at] h:mm A")}`,
  ]
    .filter(Boolean)
    .join(" and ");
};

/**
 * Makes a function that checks the class again before the payment. The class may be full by now, or its price
 * or time may have changed. The function then tells the user and returns false, which stops the payment.
 */
export const generateVerifyOffer =
  ({
    fetchClass,
    unconfirmedPayment,
    purchasedClass,
  }: {
    fetchClass: () => Promise<{ data?: ResultOf<typeof classQuery>; error?: ErrorLike }>;
    unconfirmedPayment: UnconfirmedPayment;
    purchasedClass: PurchasedClass;
  }) =>
  async (): Promise<boolean> => {
    const { data, error } = await fetchClass();
    const latest = data?.class;
    if (!latest) {
      await showNotChargedAlert(error, unconfirmedPayment);
      return false;
    }
    const { isOnSale, text } = getPurchaseState(latest);
    const changes = getChangesText(latest, purchasedClass);
    if (isOnSale && !changes) return true;
    alert(isOnSale ? `This class now ${changes}.` : text);
    return false;
  };

type Send<Input> = (variables: { input: Input }) => Promise<{ error?: ErrorLike }>;
type PurchaseInput = VariablesOf<typeof purchaseClassMutation>["input"];

const CALENDAR_NOTES = "Booked via Quorvale. Check your schedule in the Quorvale app for details.";

/**
 * Makes a function that buys a spot in the class. The member doesn't have to wait until the class is in the
 * phone's calendar.
 */
export const generateOnPurchase =
  ({
    calendarId,
    onBooked,
    onClose,
    onRejected,
    purchaseClass,
    purchasedClass,
    storeCalendarEvent,
  }: {
    calendarId: string | null;
    onBooked: () => void;
    onClose: () => void;
    onRejected: (error: ErrorLike) => void;
    purchaseClass: Send<PurchaseInput>;
    purchasedClass: PurchasedClass;
    storeCalendarEvent: Send<{ id: number; calendarEventId: string }>;
  }) =>
  async (paymentMethodId: string) => {
    const { error } = await purchaseClass({ input: { id: purchasedClass.id, paymentMethodId } });
    if (error) {
      onClose();
      if (isRejected(error)) onRejected(error);
      else showPaymentUnknownAlert(error);
    } else {
      onBooked();
      void addBookedClassToCalendar({
        ...purchasedClass,
        calendarId,
        notes: CALENDAR_NOTES,
        storeCalendarEvent,
      });
    }
    return { error };
  };
