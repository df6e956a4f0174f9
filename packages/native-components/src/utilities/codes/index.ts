import { settings } from "@quorvale/device";
import Hashids from "hashids";

const LOWER_CASE = "abcdefghijklmnopqrstuvwxyz";
const MIN_LENGTH = 5;

export const classBookingRefcode = new Hashids(
  settings.CLASS_BOOKING_SALT,
  MIN_LENGTH,
  `${LOWER_CASE}${LOWER_CASE.toUpperCase()}0123456789`,
);

/** Encodes the ids of a durez and of a user, in this order. */
export const durezRefcode = new Hashids(settings.DUREZ_REFCODE_SALT, MIN_LENGTH, LOWER_CASE);

type Booking = { classId?: number | null; userId?: number | null };

/**
 * Returns the code that a member shows the instructor of a class. The instructor sees the same code next to the member's
 * name. The code is empty until both ids are known.
 */
export const getClassBookingCode = ({ classId, userId }: Booking): string =>
  classId == null || userId == null
    ? ""
    : classBookingRefcode.encode(BigInt(`${classId}${userId}`)).toUpperCase();
