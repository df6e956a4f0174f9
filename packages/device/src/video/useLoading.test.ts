import { act, renderHook } from "@testing-library/react-native";
import { createRef } from "react";
import type { VideoHandle } from "./types";
import { useLoading } from "./useLoading";

test("a wish to seek waits for the media that it is meant for", async () => {
  const ref = createRef<VideoHandle>();
  const seek = jest.fn();
  const { rerender, result } = await renderHook(
    (uri: string) => useLoading({ paused: false, ref, uri }, seek),
    {
      initialProps: "part-1",
    },
  );
  result.current.handleLoaded();
  ref.current?.seek(5);
  expect(seek.mock.calls).toEqual([[5]]);
  await rerender("part-2");
  ref.current?.seek(590);
  expect(seek).toHaveBeenCalledTimes(1);
  result.current.handleLoaded();
  expect(seek).toHaveBeenLastCalledWith(590);
  await rerender("part-3");
  ref.current?.seek(7);
  await rerender("part-4");
  result.current.handleLoaded();
  expect(seek).toHaveBeenCalledTimes(2);
});

test("what was lost is loaded again, and goes on where it was", async () => {
  jest.useFakeTimers();
  const seek = jest.fn();
  const { result } = await renderHook(() => useLoading({ paused: false, uri: "part-1" }, seek));
  result.current.handleLoaded();
  // The network is still away at the first new attempt.
  for (const seconds of [12, 0]) {
    await act(() => result.current.handleLost(seconds));
    await act(() => jest.advanceTimersByTime(10_000));
  }
  expect(result.current.attempt).toBe(2);
  result.current.handleLoaded();
  expect(seek.mock.calls).toEqual([[12]]);
});
