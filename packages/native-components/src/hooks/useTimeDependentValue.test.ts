/*
 * Checks both triggers of the shared clock: its timer and the app's return to the foreground.
 */
import { act, renderHook } from "@testing-library/react-native";
import { AppState } from "react-native";
import { useTimeDependentValue } from "./useTimeDependentValue";

test("updates every minute, and when a sleeping phone wakes up", async () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 11, 23, 59, 30) });
  const addListener = jest.spyOn(AppState, "addEventListener");
  const { result } = await renderHook(() => useTimeDependentValue(() => new Date().getDate()));
  expect(result.current).toBe(11);
  // The timer fires 30,001 ms after 23:59:30, just past midnight.
  await act(() => jest.advanceTimersByTime(31_000));
  expect(result.current).toBe(12);

  // Moves the clock without running timers, so only the listener can cause the update.
  jest.setSystemTime(new Date(2026, 5, 14, 8));
  await act(() => addListener.mock.calls[0]?.[1]("active"));
  expect(result.current).toBe(14);
});
