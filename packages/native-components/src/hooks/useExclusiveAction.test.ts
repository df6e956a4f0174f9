import { act, renderHook } from "@testing-library/react-native";
import { useExclusiveAction } from "./useExclusiveAction";

test("takes one press at a time, and the next one after a failure", async () => {
  const pay = jest.fn(() => Promise.reject(new Error("The card was refused")));
  const { result } = await renderHook(() => useExclusiveAction(pay));
  await act(async () => {
    const [press] = result.current;
    const presses = [press(), press()];
    expect(pay).toHaveBeenCalledTimes(1);
    await expect(Promise.all(presses)).rejects.toThrow("The card was refused");
  });
  const [press, isPending] = result.current;
  expect(isPending).toBe(false);
  await act(() => expect(press()).rejects.toThrow());
  expect(pay).toHaveBeenCalledTimes(2);
});

test("ends quietly with the screen whose question it waits for", async () => {
  const abort = () => Promise.reject(new DOMException("The operation was aborted.", "AbortError"));
  const { result } = await renderHook(() => useExclusiveAction(abort));
  await act(() => expect(result.current[0]()).resolves.toBeUndefined());
});
