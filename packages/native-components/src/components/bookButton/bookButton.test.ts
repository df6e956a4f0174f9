import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import dayjs from "dayjs";
import { plainClass } from "./BookButton.gallery";
import {
  generateOnRemove,
  generateOnSchedule,
  getBookingClosedText,
  getPressAction,
  getText,
  getUnbookMessage,
} from "./BookButton.utils";
import { generateVerifyOffer } from "./payDropInFee/PayDropInFee.utils";

const gym = {
  id: 1,
  address: "12 Main St",
  city: "Washington",
  name: "Old Town Strength",
  scheduleURL: null,
  state: "DC",
  zip: null,
};
const instructorClass = { ...plainClass, endTime: 1_800_003_600, id: 7, startTime: 1_800_000_000 };
const venueClass = { ...instructorClass, gym };
const liveStream = { ...instructorClass, format: "LIVE_STREAM" } as const;
const recording = { ...liveStream, liveStreamEndTime: 1 };

const guest = { canGuestsBook: false, hasVenueAccess: false, isSignedIn: false };
const payingGuest = { ...guest, canGuestsBook: true };
const member = { canGuestsBook: true, hasVenueAccess: false, isSignedIn: true };
const venueMember = { ...member, hasVenueAccess: true };

test.each([
  ["a recording", "a member", recording, member, "TOGGLE_SAVED"],
  ["a recording", "a guest", recording, guest, "SIGN_IN"],
  ["a booked class", "a member", { ...venueClass, isAttending: true }, member, "UNBOOK"],
  ["a venue's class", "a guest", venueClass, guest, "BUY_VENUE_PASS"],
  ["a venue's class", "a member without access", venueClass, member, "BUY_VENUE_PASS"],
  ["a venue's class", "a member with access", venueClass, venueMember, "SCHEDULE"],
  ["a live stream", "a member", liveStream, member, "SCHEDULE"],
  ["a live stream", "a guest", liveStream, guest, "SIGN_IN"],
  ["an instructor's class", "a member", instructorClass, member, "PURCHASE"],
  ["an instructor's class", "a guest", instructorClass, guest, "SIGN_IN"],
  ["an instructor's class", "a guest who can book", instructorClass, payingGuest, "BOOK_AS_GUEST"],
  ["a venue's class", "a guest who can book", venueClass, payingGuest, "BUY_VENUE_PASS"],
  ["a live stream", "a guest who can book", liveStream, payingGuest, "SIGN_IN"],
])("chooses the action for a press on %s by %s", (_, __, bookedClass, viewer, result) => {
  expect(getPressAction({ ...bookedClass, ...viewer })).toBe(result);
});

const fullClass = { hasLimitedCapacity: true, totalCapacity: 9, usedCapacity: 9 };
const dropInProduct = { id: 1, primaryPrice: { id: 1, unitAmount: 1250 } };

test.each([
  [{}, "Schedule"],
  [{ isAttending: true }, "Scheduled"],
  [{ dropInProduct }, "Purchase for $12.50"],
  [{ ...fullClass, dropInProduct }, "Class full"],
  [{ ...fullClass, dropInProduct, isAttending: true }, "Purchased for $12.50"],
  [{ ...fullClass, dropInProduct, liveStreamEndTime: 1 }, "Save"],
  [{ isStarred: true, liveStreamEndTime: 1 }, "Saved"],
  [{ isAttending: true, isCancelled: true }, "Class cancelled"],
])("the button of a class with %j reads %s", (fields, text) => {
  const bookedClass = { ...instructorClass, ...fields };
  expect(getBookingClosedText(bookedClass, false) ?? getText(bookedClass)).toBe(text);
});

test.each([
  [{}, "Booking closed"],
  [{ isAttending: true }, "Scheduled"],
  [{ liveStreamEndTime: 1 }, null],
])("after the end of a class with %j, the text for closed bookings is %s", (fields, text) => {
  expect(getBookingClosedText({ ...instructorClass, ...fields }, true)).toBe(text);
});

test.each([
  ["2026-03-05T09:00", "Yoga Today at 6:30 PM"],
  ["2026-03-04T23:59", "Yoga Tomorrow at 6:30 PM"],
  ["2026-03-06T09:00", "Yoga Mar 5th at 6:30 PM"],
])("the message about a cancellation on %s names %s", (now, text) => {
  const startTime = dayjs("2026-03-05T18:30").unix();
  expect(getUnbookMessage({ name: "Yoga", startTime }, dayjs(now))).toBe(
    `${text} will be removed from your schedule.`,
  );
});

const rejection = { error: new Error("GraphQL error: This class is over") };

const getCalendarEvents = () => Object.entries(phone.state.calendars.events);
const getTrackedEvents = () => phone.calls.filter(({ name }) => name === "track").map(({ input }) => input);

const book = async (result: { error?: Error }) => {
  const addClassToSchedule = jest.fn(async () => result);
  const callbacks = { onBooked: jest.fn(), onRejected: jest.fn() };
  const options = { addClassToSchedule, bookedClass: venueClass, calendarId: "personal", ...callbacks };
  await generateOnSchedule(options)();
  return { ...callbacks, sent: addClassToSchedule.mock.lastCall };
};

beforeEach(phone.reset);

test("a booking creates a calendar event, and a successful cancellation removes it", async () => {
  const { onBooked, sent } = await book({});
  const [[calendarEventId, event] = []] = getCalendarEvents();
  expect(event).toMatchObject({
    location: "Old Town Strength\n12 Main St\nWashington, DC",
    startDate: "2027-01-15T08:00:00.000Z",
    title: "Yoga",
  });
  expect(sent).toEqual([{ input: { calendarEventId, id: 7 } }]);
  expect(onBooked).toHaveBeenCalledTimes(1);

  const bookedClass = { ...venueClass, calendarEventId: calendarEventId ?? null };
  const remove = (result: { error?: Error }) =>
    generateOnRemove({
      bookedClass,
      onCloseUnbookModal: () => {},
      onRejected: () => {},
      removeClassFromSchedule: async () => result,
    })();
  await remove(rejection);
  expect(getCalendarEvents()).toHaveLength(1);
  await remove({});
  expect(getCalendarEvents()).toEqual([]);
  expect(getTrackedEvents()).toEqual(
    ["class_booked", "class_unbooked"].map((name) => ({
      event: name,
      properties: { classId: 7, instructor_class: false },
    })),
  );
});

test("a rejected booking leaves no calendar event, and a calendar error doesn't prevent a booking", async () => {
  const rejected = await book(rejection);
  expect(rejected.onRejected).toHaveBeenCalledWith(rejection.error);
  expect(rejected.onBooked).not.toHaveBeenCalled();
  expect([getCalendarEvents(), getTrackedEvents()]).toEqual([[], []]);

  phone.setCallError("calendar.createEvent", "No access");
  const { onBooked, sent } = await book({});
  expect(sent).toEqual([{ input: { id: 7 } }]);
  expect(onBooked).toHaveBeenCalledTimes(1);
});

test.each([
  ["is unchanged", {}, true, []],
  ["has ended", { endTime: 1 }, false, ["Booking closed"]],
  [
    "was rescheduled",
    { startTime: dayjs("2099-03-05T18:30").unix() },
    false,
    ["This class now begins on Thursday, Mar 5 at 6:30 PM."],
  ],
])("checks the offer before a payment when the class %s", async (_, changes, isOnSale, alerts) => {
  openDialogs.length = 0;
  const purchasedClass = { ...instructorClass, endTime: 4_100_000_000, googlePlace: null };
  const fetchClass = async () => ({ data: { class: { ...purchasedClass, ...changes } } });
  const unconfirmedPayment = { read: async () => undefined };
  expect(await generateVerifyOffer({ fetchClass, unconfirmedPayment, purchasedClass })()).toBe(isOnSale);
  await new Promise((resolve) => setTimeout(resolve));
  expect(openDialogs.map(({ label }) => label)).toEqual(alerts);
});
