/*
 * Runs the calendar sync against a simulated phone, which is reset before each test so that
 * permissions and events don't carry over to the next.
 */
import { phone } from "@quorvale/device/src/simulator/phone";
import { addClassesToCalendar, findWritableCalendars, getCalendarTitle } from "./SyncWithCalendar.utils";

beforeEach(phone.reset);

const bookedClass = {
  calendarEventId: null,
  endTime: 1_800_003_600,
  id: 1,
  isCancelled: false,
  name: "Yoga",
  startTime: 1_800_000_000,
};

test("syncing twice leaves one event per class, and none for classes that are cancelled or couldn't be stored", async () => {
  phone.state.permissions = { calendar: "granted" };
  const classes = [bookedClass, { ...bookedClass, id: 2 }, { ...bookedClass, id: 3, isCancelled: true }];
  // Stands in for the server. `sync` reads the ids back from here, so the second run passes the
  // event id that the first run stored for class 1.
  const stored = new Map<number, string>();
  const sync = () =>
    addClassesToCalendar({
      calendarId: "personal",
      classes: classes.map((one) => ({ ...one, calendarEventId: stored.get(one.id) ?? null })),
      storeCalendarEvent: async ({ input }) => {
        // The event of the second class can't be stored on the server.
        if (input.id === 2) return { error: new Error("Network request failed") };
        stored.set(input.id, input.calendarEventId);
        return {};
      },
    });
  await sync();
  await sync();
  // Class 2 fails to be stored in both runs, so it has no entry here. The length check below shows
  // that its event doesn't stay on the phone either.
  expect([...stored.entries()]).toEqual([[1, Object.keys(phone.state.calendars.events)[0]]]);
  expect(Object.keys(phone.state.calendars.events)).toHaveLength(1);
});

// Blocked access has to give an empty list. A rejected promise would fail the test.
test.each([
  ["granted", ["Default - Personal", "Work"]],
  ["blocked", []],
] as const)("with calendar access %s, the user can choose from %j", async (calendar, titles) => {
  phone.state.permissions = { calendar };
  expect((await findWritableCalendars()).map(getCalendarTitle)).toEqual(titles);
});
