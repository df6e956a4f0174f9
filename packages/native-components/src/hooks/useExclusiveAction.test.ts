/*
 * Checks that overlapping calls run the action once, and which errors reach the caller.
 */
import { act, renderHook } from "@testing-library/react-native";
import { useExclusiveAction } from "./useExclusiveAction";

test("ignores a second call while the first one is pending, and can run again after an error", async () => {
  const pay = jest.fn(() => Promise.reject(new Error("The card was refused")));
  const { result } = await renderHook(() => useExclusiveAction(pay));
  await act(async () => {
    const [press] = result.current;
    // Both calls come from one render, where `isPending` is still false, so only the ref can stop
    // the second.
    const presses = [press(), press()];
    expect(pay).toHaveBeenCalledTimes(1);
    // The ignored call resolves, so the rejection comes from the first.
    await expect(Promise.all(presses)).rejects.toThrow("The card was refused");
  });
  const [press, isPending] = result.current;
  expect(isPending).toBe(false);
  // A failed action must release the guard, or this call would be ignored.
  await act(() => expect(press()).rejects.toThrow());
  expect(pay).toHaveBeenCalledTimes(2);
});

test("ignores the error of an aborted request", async () => {
  const abort = () => Promise.reject(new DOMException("The operation was aborted.", "AbortError"));
  const { result } = await renderHook(() => useExclusiveAction(abort));
  await act(() => expect(result.current[0]()).resolves.toBeUndefined());
});
