/*
 * Tests the helpers of the Explore rails: which classes remain as time passes, which day "View
 * More" opens and how instructors are sorted. The first two use fake timers, as their results
 * depend on the present time.
 */
import { act, renderHook } from "@testing-library/react-native";
import { getEventsParams, sortInstructorsByName } from "./rails/rails.utils";
import { useUnstartedClasses } from "./rails/useUnstartedClasses";

test("removes classes once they have started, except for the last one", async () => {
  // The clock starts 1 ms after the epoch, so the classes start about one and two minutes later.
  jest.useFakeTimers({ now: 1 });
  const classes = [60, 120].map((startTime) => ({ startTime }));
  const { result } = await renderHook(() => useUnstartedClasses(classes));
  expect(result.current).toEqual(classes);
  for (let minute = 1; minute <= 2; minute += 1) {
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    // After the second minute, the second class has started too, but it stays because it is the
    // last one.
    expect(result.current).toEqual(classes.slice(1));
  }
});

test('"View More" opens the day of the next class', () => {
  // Returns a time in March 2021, in Unix seconds. Daylight saving time begins on March 14.
  const getUnixTime = (day: number, hour: number) => new Date(2021, 2, day, hour).getTime() / 1000;
  jest.useFakeTimers({ now: getUnixTime(13, 21) * 1000 });
  const getDay = (...startTimes: (number | null)[]) =>
    getEventsParams(
      "venue",
      startTimes.map((startTime) => ({ startTime })),
    )?.selectedDate;
  // The class at 8pm has started and null is skipped. The earliest of the rest is at 11pm on March
  // 14, although it comes last in the list. The result is the midnight before it, which is only 22
  // hours earlier where the clocks change that day.
  expect(getDay(getUnixTime(13, 20), null, getUnixTime(15, 7), getUnixTime(14, 23))).toBe(getUnixTime(14, 0));
  expect(getDay(getUnixTime(13, 20), getUnixTime(13, 22), getUnixTime(14, 7))).toBe(getUnixTime(13, 0));
  expect(getDay(getUnixTime(13, 20))).toBeUndefined();
});

test("sorts instructors by first and last name, with missing names last", () => {
  const names = [
    ["anna", "Lee"],
    [null, "Ray"],
    ["Zoe", null],
    ["Zoe", "Adams"],
    ["Ben", "Lee"],
  ] as const;
  const instructors = names.map(([firstname, lastname]) => ({ user: { firstname, lastname } }));
  // Capitals come before small letters, so "anna" follows "Zoe". `join` turns a missing name into
  // empty text, which explains the spaces in "Zoe " and " Ray".
  expect(
    sortInstructorsByName([...instructors, { user: null }]).map(
      ({ user }) => user && Object.values(user).join(" "),
    ),
  ).toEqual(["Ben Lee", "Zoe Adams", "Zoe ", "anna Lee", " Ray", null]);
});
