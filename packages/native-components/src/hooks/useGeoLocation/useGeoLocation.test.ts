/*
 * Feeds the hook a new latitude every second and records which one it holds.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useGeoLocation } from ".";

test("takes the first position and moves of five miles, counted from the held one", async () => {
  jest.useFakeTimers();
  let latitude: number | null = null;
  const getGeoLocation = () => ({ latitude, longitude: latitude && -77 });
  const { result } = await renderHook(() => useGeoLocation({ getGeoLocation }));
  const held = [];
  // A mile is about 0.0145 degrees.
  for (latitude of [38, 38.05, 38.07, 38.0725, null]) {
    await act(() => jest.advanceTimersByTime(1000));
    held.push(result.current.latitude);
  }
  // From 38, the latitudes 38.05 and 38.07 are about 3.4 and 4.8 miles away, and 38.0725 is 5. The
  // final null doesn't replace the held position.
  expect(held).toEqual([38, 38, 38, 38.0725, 38.0725]);
});
