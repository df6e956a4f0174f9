/*
 * Runs the hook on a fake clock against a phone that has no position until `delay` milliseconds
 * have passed. Each case reads `isLocating` at 40 and 200 ms, then checks which position is held
 * at the end.
 */
import { phone } from "@quorvale/device/src/simulator/phone";
import { act, renderHook } from "@testing-library/react-native";
import { useFirstGeoLocation } from ".";

test.each([
  ["waits for the position of a phone that may tell it", "granted", 50, [true, false]],
  ["doesn't wait long", "granted", 5000, [true, false]],
  ["doesn't wait for a permission", "ask", 5000, [false, false]],
] as const)("%s", async (_, permission, delay, isLocating) => {
  jest.useFakeTimers();
  phone.answers.permissions = { location: permission };
  const start = Date.now();
  // The phone finds out more and more exactly where it is.
  const getGeoLocation = () => {
    const time = Date.now() - start;
    // The latitude encodes when it was read: 38.00005 means 50 ms after the start.
    return time < delay ? { latitude: null, longitude: null } : { latitude: 38 + time / 1e6, longitude: -77 };
  };
  const { result } = await renderHook(() => useFirstGeoLocation({ getGeoLocation }));
  const seen = [];
  for (const wait of [40, 160]) {
    await act(() => jest.advanceTimersByTime(wait));
    seen.push(result.current.isLocating);
  }
  expect(seen).toEqual(isLocating);
  await act(() => jest.advanceTimersByTime(2000));
  // At 2200 ms the held latitude is still the one read at 50 ms, as later readings differ by far
  // less than a mile. With a delay of 5000 there is nothing to hold yet.
  expect(result.current.latitude).toBe(delay < 200 ? 38 + delay / 1e6 : null);
});
