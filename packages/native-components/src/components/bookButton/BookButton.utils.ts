/*
 * Holds the decisions and steps behind the booking button. One group of functions derives the
 * press action, text, color and icon from a class. The other group builds the async handlers that
 * book a class or cancel a booking, together with its event in the calendar. These handlers get
 * their mutations and callbacks from the caller and report a failed mutation through `onRejected`.
 */
import type { ErrorLike } from "@apollo/client";
import { getDayText } from "@quorvale/core/src/days";
import { alert } from "@quorvale/device";
import dayjs from "dayjs";
import advancedFormat from "dayjs/plugin/advancedFormat";
import { assets } from "../../assets";
import { analytics } from "../../utilities/analytics";
import { addClassToCalendar, removeClassFromCalendar } from "../../utilities/calendar";
import { generateOpenURL } from "../../utilities/device";
import { formatDropInPrice } from "../../utilities/prices";
import { getVenueBookingUrl } from "../../utilities/urls";
import type { PictureSource } from "../picture";
import type { BookButtonClass } from "./BookButton.fragments";

// The `Do` token in the date format of `getUnbookMessage` comes from this plugin. Day.js alone
// doesn't know it.
dayjs.extend(advancedFormat);

type PressAction =
  "BOOK_AS_GUEST" | "BUY_VENUE_PASS" | "PURCHASE" | "SCHEDULE" | "SIGN_IN" | "TOGGLE_SAVED" | "UNBOOK";

type PressOptions = Pick<BookButtonClass, "format" | "gym" | "isAttending" | "liveStreamEndTime"> & {
  /** Whether guests can book an instructor's in-person class without an account. */
  canGuestsBook: boolean;
  hasVenueAccess: boolean;
  isSignedIn: boolean;
};

/** Returns the action that a press on the button starts. */
export const getPressAction = ({
  canGuestsBook,
  format,
  gym,
  hasVenueAccess,
  isAttending,
  isSignedIn,
  liveStreamEndTime,
}: PressOptions): PressAction => {
  // The order of these checks matters. Recordings come first, so that a venue's recording can be
  // saved without a pass. An existing booking comes before the pass check, so that members can
  // cancel it after their venue access has ended: a member without access who attends a gym's
  // class gets `UNBOOK`, not `BUY_VENUE_PASS`.
  if (liveStreamEndTime != null) return isSignedIn ? "TOGGLE_SAVED" : "SIGN_IN";
  if (isAttending) return "UNBOOK";
  if (gym && !hasVenueAccess) return "BUY_VENUE_PASS";
  if (!isSignedIn) return canGuestsBook && !gym && format === "IN_PERSON" ? "BOOK_AS_GUEST" : "SIGN_IN";
  // A venue's class gets this far only with venue access, so it is booked without a drop-in
  // payment.
  return gym || format === "LIVE_STREAM" ? "SCHEDULE" : "PURCHASE";
};

/**
 * Missing numbers count as 0, so a class with limited capacity but no known total is full, because
 * 0 >= 0. With 19 of 20 spots used a class is open, and with 20 it is full.
 */
const isClassFull = ({
  hasLimitedCapacity,
  totalCapacity,
  usedCapacity,
}: Pick<BookButtonClass, "hasLimitedCapacity" | "totalCapacity" | "usedCapacity">): boolean =>
  Boolean(hasLimitedCapacity) && (usedCapacity ?? 0) >= (totalCapacity ?? 0);

/**
 * Returns the button's text if bookings are closed, otherwise null. Always null for recordings, which members
 * can save at any time.
 */
export const getBookingClosedText = (bookedClass: BookButtonClass, isOver: boolean): string | null => {
  const { isAttending, isCancelled, liveStreamEndTime } = bookedClass;
  if (liveStreamEndTime != null) return null;
  // Checked before the end time, so that a cancelled class keeps this text after it is over, for
  // attendees too.
  if (isCancelled) return "Class cancelled";
  // Attendees still see that they have booked the class, because a live stream may run late.
  if (isOver) return isAttending ? getText(bookedClass) : "Booking closed";
  // Attendees hold a spot in the full class and must still be able to cancel, so the button stays
  // enabled for them.
  return isClassFull(bookedClass) && !isAttending ? "Class full" : null;
};

export const getText = (bookedClass: BookButtonClass): string => {
  const { dropInProduct, isAttending, isStarred, liveStreamEndTime } = bookedClass;
  if (liveStreamEndTime != null) return isStarred ? "Saved" : "Save";
  if (!dropInProduct) return isAttending ? "Scheduled" : "Schedule";
  return `${isAttending ? "Purchased" : "Purchase"} for ${formatDropInPrice(bookedClass)}`;
};

type BookingState = Pick<BookButtonClass, "isAttending" | "isStarred">;

export const getColor = ({ isAttending, isStarred }: BookingState) =>
  isAttending || isStarred ? "transparent" : "pink";

export const getPrependImage = ({ isAttending, isStarred }: BookingState): PictureSource =>
  isAttending || isStarred ? assets.tick : assets.join;

export const getUnbookMessage = (
  { name, startTime }: Pick<BookButtonClass, "name" | "startTime">,
  now = dayjs(),
): string => {
  const start = dayjs.unix(startTime ?? 0);
  // Both times are Unix seconds. Callers can pass `now` to get a text that doesn't depend on the
  // clock.
  const day = getDayText(start.unix(), now.unix(), "MMM Do");
  return `${name ?? "Your class"} ${day} at ${start.format("h:mm A")} will be removed from your schedule.`;
};

/**
 * A failure arrives as `error` in the resolved value, so the handlers below check the result
 * instead of catching.
 */
type Send<Input> = (variables: { input: Input }) => Promise<{ error?: ErrorLike }>;

const trackBooking = (event: string, { gym, id }: BookButtonClass): void => {
  analytics.track(event, { classId: id, instructor_class: !gym });
};

/** Asks the member to book on the venue's web site as well, because some venues require that. */
const promptOnlineBooking = (url: string): void =>
  alert(
    "Complete your Booking Online",
    "\nWe’ve added this class to your schedule, but to secure a spot in this class, you’ll need to complete the booking online.\n\nGo to the class on the venue’s website and choose the “Quorvale” option to reserve your spot.",
    [{ text: "Book Online", onPress: generateOpenURL({ url }) }],
    { cancelable: false },
  );

export const generateOnSchedule =
  ({
    addClassToSchedule,
    bookedClass,
    calendarId,
    onBooked,
    onRejected,
  }: {
    addClassToSchedule: Send<{ id: number; calendarEventId?: string }>;
    bookedClass: BookButtonClass;
    calendarId: string | null;
    onBooked: () => void;
    onRejected: (error: ErrorLike) => void;
  }) =>
  async (): Promise<void> => {
    const { gym, id } = bookedClass;
    // The calendar event has to be created first, because its ID is sent along with the booking. A
    // later cancellation reads it from the class to find the event. Without an ID, the spread adds
    // nothing and the input holds only the class ID.
    const calendarEventId = await addClassToCalendar({ ...bookedClass, calendarId });
    const { error } = await addClassToSchedule({
      input: { id, ...(calendarEventId && { calendarEventId }) },
    });
    if (error) {
      // The error is reported before the new event is taken out of the calendar again, so that the
      // message doesn't wait for the calendar.
      onRejected(error);
      await removeClassFromCalendar(calendarEventId);
      return;
    }
    // The result isn't awaited, so the prompt for the venue's site doesn't wait for work that the
    // callback starts.
    onBooked();
    const bookingUrl = getVenueBookingUrl(gym?.scheduleURL);
    if (bookingUrl) promptOnlineBooking(bookingUrl);
    trackBooking("class_booked", bookedClass);
  };

export const generateOnRemove =
  ({
    bookedClass,
    onCloseUnbookModal,
    onRejected,
    removeClassFromSchedule,
  }: {
    bookedClass: BookButtonClass;
    onCloseUnbookModal: () => void;
    onRejected: (error: ErrorLike) => void;
    removeClassFromSchedule: Send<{ id: number }>;
  }) =>
  async (): Promise<void> => {
    const { error } = await removeClassFromSchedule({ input: { id: bookedClass.id } });
    // Closes the modal before the error check, so that it is gone after a failure as well as after
    // a success.
    onCloseUnbookModal();
    if (error) {
      onRejected(error);
      return;
    }
    trackBooking("class_unbooked", bookedClass);
    // The event is removed only after the mutation has succeeded. After a failure the member is
    // still booked and needs the event.
    await removeClassFromCalendar(bookedClass.calendarEventId);
  };
