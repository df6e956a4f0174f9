import { refuse } from "../../world/refusals.ts";
import type { Tables } from "../../world/world.ts";
import type { BookingRow } from "./records.ts";

export const findBooking = (
  db: Tables,
  classId: number,
  userId: number | undefined,
): Readonly<BookingRow> | undefined =>
  db.bookings.by("classId", classId).find((booking) => booking.userId === userId);

/**
 * Everything that is paid goes through here. No money moves: a card passes when its id begins as the card processor's
 * ids do, and one whose id contains "declined" is declined.
 */
export const chargeCard = (paymentMethodId: string) => {
  if (!paymentMethodId.startsWith("pm_")) refuse("No such token");
  if (/declined/i.test(paymentMethodId)) refuse("Your card was declined");
};
