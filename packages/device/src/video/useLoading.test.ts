import { renderHook } from "@testing-library/react-native";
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
  result.current();
  ref.current?.seek(5);
  expect(seek.mock.calls).toEqual([[5]]);
  await rerender("part-2");
  ref.current?.seek(590);
  expect(seek).toHaveBeenCalledTimes(1);
  result.current();
  expect(seek).toHaveBeenLastCalledWith(590);
  await rerender("part-3");
  ref.current?.seek(7);
  await rerender("part-4");
  result.current();
  expect(seek).toHaveBeenCalledTimes(2);
});
