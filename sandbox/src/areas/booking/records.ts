import { table } from "../../backend/table.ts";

export type BookingRow = {
  id: number;
  classId: number;
  userId: number;
  createdTime: number;
  /** The event in the calendar of the member's device */
  calendarEventId: string | null;
  /** Cents; null for a booking that cost nothing */
  paidAmount: number | null;
};

/** A recording that a member saved. */
export type StarRow = { id: number; classId: number; userId: number; createdTime: number };

export type PaymentMethodRow = {
  /** The card processor's id */
  id: string;
  userId: number;
  isDefault: boolean;
  type: string;
  cardBrand: string;
  cardLast4: string;
  cardExpirationMonth: number;
  cardExpirationYear: number;
};

export type TipRow = {
  id: number;
  instructorId: number;
  userId: number;
  classId: number | null;
  /** Dollars */
  amount: number;
  comment: string | null;
  createdTime: number;
};

export const bookingTables = () => ({
  bookings: table<BookingRow>()(["ClassBooking", "FriendAttendance", "ReviewReminder"], {
    order: "createdTime",
    by: ["classId", "userId"],
  }),
  stars: table<StarRow>()("Star", { order: "createdTime", by: ["userId"] }),
  paymentMethods: table<PaymentMethodRow>()("PaymentMethod", { order: "cardExpirationYear", by: ["userId"] }),
  tips: table<TipRow>()("Tip", { order: "createdTime", by: ["instructorId", "classId", "userId"] }),
});
