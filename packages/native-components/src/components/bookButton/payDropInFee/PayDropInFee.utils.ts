import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import dayjs from "dayjs";
import { isRejected, type ResultOf, type VariablesOf } from "../../../graphql";
import { addBookedClass } from "../../../utilities/calendar";
import { getDropInPrice } from "../../../utilities/prices";
import {
  showNotChargedAlert,
  showPaymentUnknownAlert,
  type UnconfirmedPayment,
} from "../../paymentMethodSubmit";
import { getClosedText, getText } from "../BookButton.utils";
import type { classQuery, purchaseClassMutation } from "./PayDropInFee.operations";

export type PurchasedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

/** What the pay button reads: the price, or why there is nothing to pay. */
export const getPurchaseState = (
  purchasedClass: PurchasedClass,
  isOver = Date.now() > (purchasedClass.endTime ?? Number.POSITIVE_INFINITY) * 1000,
) => {
  const closedText = getClosedText(purchasedClass, isOver);
  const isOnSale = closedText === null && !purchasedClass.isAttending;
  const price = getDropInPrice(purchasedClass);
  return {
    isOnSale,
    text: isOnSale ? `Purchase class for ${price}` : (closedText ?? getText(purchasedClass)),
  };
};

/** What has become of the class that is on screen, as the end of a sentence. */
const getChanges = (latest: PurchasedClass, shown: PurchasedClass): string => {
  const price = getDropInPrice(latest);
  const { startTime } = latest;
  return [
    price !== getDropInPrice(shown) && `costs ${price}`,
    startTime != null &&
      startTime !== shown.startTime &&
      `begins on ${dayjs.unix(startTime).format("dddd, MMM D [at] h:mm A")}`,
  ]
    .filter(Boolean)
    .join(" and ");
};

/** Asks once more before anything is paid: since the window opened, the class may have become dearer, later, or full. */
export const generateConfirmSale =
  ({
    findClass,
    unconfirmedPayment,
    purchasedClass,
  }: {
    findClass: () => Promise<{ data?: ResultOf<typeof classQuery>; error?: ErrorLike }>;
    unconfirmedPayment: UnconfirmedPayment;
    purchasedClass: PurchasedClass;
  }) =>
  async (): Promise<boolean> => {
    const { data, error } = await findClass();
    const latest = data?.class;
    if (!latest) {
      await showNotChargedAlert(error, unconfirmedPayment);
      return false;
    }
    const { isOnSale, text } = getPurchaseState(latest);
    const changes = getChanges(latest, purchasedClass);
    if (isOnSale && !changes) return true;
    alert(isOnSale ? `This class now ${changes}.` : text);
    return false;
  };

type Send<Input> = (variables: { input: Input }) => Promise<{ error?: ErrorLike }>;
type PurchaseInput = VariablesOf<typeof purchaseClassMutation>["input"];

const CALENDAR_NOTES = "Booked via Quorvale. Check your schedule in the Quorvale app for details.";

/** Buys the place. The member sees the answer at once; the calendar follows by itself. */
export const generateOnPurchase =
  ({
    calendarId,
    onClose,
    onPurchased,
    onRejected,
    purchaseClass,
    purchasedClass,
    storeCalendarEvent,
  }: {
    calendarId: string | null;
    onClose: () => void;
    onPurchased: () => void;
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
      onPurchased();
      void addBookedClass({ ...purchasedClass, calendarId, notes: CALENDAR_NOTES, storeCalendarEvent });
    }
    return { error };
  };
