import { businessHours, classTime, getGymOpenClosedText, time } from "./hours";

const createSlot = (openHours: number, closeHours: number, openMinutes: number | null = 0) => ({
  openHours,
  openMinutes,
  closeHours,
  closeMinutes: 0,
});

/** Sets the clock to a time in the week that begins on Sunday, 7 March 2021 (day 0). */
const setClock = (day: number, hours: number, minutes = 0) =>
  jest.useFakeTimers({ now: new Date(2021, 2, 7 + day, hours, minutes) });

afterEach(() => jest.useRealTimers());

test.each([
  [0, 0, "12am"],
  [6, 0, "6am"],
  [9, 5, "9:05am"],
  [12, 30, "12:30pm"],
  [21, 30, "9:30pm"],
  [24, 0, "12am"],
])("formats %i:%i as %s", (hours, minutes, text) => {
  expect(time(hours, minutes)).toBe(text);
});

test("lists opening hours in the given order", () => {
  expect(businessHours({ hours: [createSlot(6, 12), createSlot(13, 21, null)] })).toBe("6am-12pm, 1pm-9pm");
  expect(businessHours({ hours: null })).toBe("");
});

describe("a venue that opens on Monday from 13:00 to 17:00 and from 9:00 to 12:00, and on Friday from 20:00 to 2:00", () => {
  const businessHours = {
    mondayHours: [createSlot(13, 17), createSlot(9, 12)],
    fridayHours: [createSlot(20, 2)],
    sundayHours: null,
  };

  test.each([
    ["Monday 8:59", 1, 8, 59, "Closed until 9am"],
    ["Monday 9:00", 1, 9, 0, "Open until 12pm"],
    ["Monday 12:00", 1, 12, 0, "Closed until 1pm"],
    ["Monday 17:00", 1, 17, 0, "Closed until 8pm Friday"],
    ["Friday 23:00", 5, 23, 0, "Open until 2am"],
    ["Saturday 1:59", 6, 1, 59, "Open until 2am"],
    ["Saturday 2:00", 6, 2, 0, "Closed until 9am Monday"],
  ])("shows its status on %s", (_, day, hours, minutes, text) => {
    setClock(day, hours, minutes);
    expect(getGymOpenClosedText({ businessHours })).toBe(text);
  });
});

test("handles a venue that opens once a week, never or always", () => {
  setClock(1, 18);
  expect(getGymOpenClosedText({ businessHours: { mondayHours: [createSlot(9, 17)] } })).toBe(
    "Closed until 9am Monday",
  );
  expect(getGymOpenClosedText({ businessHours: { isAlwaysOpen: false, mondayHours: [] } })).toBe(
    "No available hours",
  );
  expect(getGymOpenClosedText({ businessHours: null })).toBe("No available hours");
  expect(getGymOpenClosedText({ businessHours: { isAlwaysOpen: true } })).toBe("Always Open");
});

test("names the day of a class by the calendar, not by the hours until the class", () => {
  setClock(0, 23, 5);
  const getClassTimeIn = (hours: number) => classTime(Date.now() / 1000 + hours * 3600);
  expect([getClassTimeIn(0.5), getClassTimeIn(2), getClassTimeIn(30)]).toEqual([
    "Today",
    "Tomorrow",
    "03/09/2021",
  ]);
});
