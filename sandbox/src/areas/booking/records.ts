import { defineTable } from "../../backend/table.ts";

export type BookingRow = {
  id: number;
  classId: number;
  userId: number;
  createdTime: number;
  /** The id of the event for this class in the calendar on the member's device */
  calendarEventId: string | null;
  /** Cents; null if the booking was free */
  paidAmount: number | null;
};

/** A recording that a member saved. */
export type StarredClassRow = { id: number; classId: number; userId: number; createdTime: number };

export type PaymentMethodRow = {
  /** The card processor's id for the card */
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

export const createBookingTables = () => ({
  bookings: defineTable<BookingRow>()(["ClassBooking", "FriendAttendance", "ReviewReminder"], {
    order: "createdTime",
    by: ["classId", "userId"],
  }),
  starredClasses: defineTable<StarredClassRow>()("Star", { order: "createdTime", by: ["userId"] }),
  paymentMethods: defineTable<PaymentMethodRow>()("PaymentMethod", {
    order: "cardExpirationYear",
    by: ["userId"],
  }),
  tips: defineTable<TipRow>()("Tip", { order: "createdTime", by: ["instructorId", "classId", "userId"] }),
});
