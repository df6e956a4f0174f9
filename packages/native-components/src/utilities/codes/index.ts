import { settings } from "@quorvale/device";
import Hashids from "hashids";

const LOWER_CASE = "abcdefghijklmnopqrstuvwxyz";
const MIN_LENGTH = 5;

export const classBookingRefcode = new Hashids(
  settings.CLASS_BOOKING_SALT,
  MIN_LENGTH,
  `${LOWER_CASE}${LOWER_CASE.toUpperCase()}0123456789`,
);

/**
 * Encodes and decodes referral codes. A code contains the id of a durez (a group of members), followed by the
 * id of a user.
 */
export const durezRefcode = new Hashids(settings.DUREZ_REFCODE_SALT, MIN_LENGTH, LOWER_CASE);

type Booking = { classId?: number | null; userId?: number | null };

/**
 * Returns the booking code. The member shows it to the instructor, who sees the same code next to the
 * member's name. Returns an empty string until both ids are known.
 *
 * Two members of a class can have the same code, as it ignores upper and lower case. Keep this format,
 * because installed versions of the app use it.
 */
export const getClassBookingCode = ({ classId, userId }: Booking): string =>
  classId == null || userId == null
    ? ""
    : classBookingRefcode.encode(BigInt(`${classId}${userId}`)).toUpperCase();
