/*
 * Uses fake timers to check which taps of a quick series run the action.
 */
import { renderHook } from "@testing-library/react-native";
import { useFirstTap } from ".";

test("the second tap of a double one does nothing, and the next press counts again", async () => {
  jest.useFakeTimers();
  const action = jest.fn();
  const { result } = await renderHook(useFirstTap);
  // Taps fall at 0, 350 and 700 ms; the third counts although the ignored one was only 350 ms
  // earlier.
  for (const [pause, total] of [
    [0, 1],
    [350, 1],
    [350, 2],
  ] as const) {
    jest.advanceTimersByTime(pause);
    result.current(action);
    expect(action).toHaveBeenCalledTimes(total);
  }
});
