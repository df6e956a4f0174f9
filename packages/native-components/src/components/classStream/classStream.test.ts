import { act, renderHook } from "@testing-library/react-native";
import { getStreamMessage } from "./ClassStream.utils";
import { getPlaylistPosition, initialState, playbackReducer } from "./playlist";
import { useControlsVisibility } from "./useControlsVisibility";

const videos = [{ duration: 600 }, { duration: 600 }];

test.each([
  [-10, 0, 0],
  [599.5, 0, 599.5],
  [600, 1, 0],
  [1199, 1, 599],
  [1200, 1, 599],
  [5000, 1, 599],
])("second %p of a playlist is in part %p at %p", (seconds, videoAssetIndex, secondsToSkipInAsset) => {
  expect(getPlaylistPosition(seconds, videos)).toEqual({ secondsToSkipInAsset, videoAssetIndex });
});

test("a jump shows its second at once, and each press counts from there", () => {
  const actions = [
    { type: "GO_TO", seconds: 620 },
    { type: "SKIP", seconds: -15 },
    { type: "SKIP", seconds: -15 },
  ] as const;
  const state = actions.reduce((current, action) => playbackReducer(current, action, videos), initialState);
  expect(state).toEqual({ secondsToSkipInAsset: 590, totalPlaybackTime: 590, videoAssetIndex: 0 });
  expect(playbackReducer(state, { type: "UPDATE_PROGRESS", seconds: 590.7 }, videos)).toBe(state);
});

const waiting = {
  isAfterScheduledStartTime: true,
  isLiveNow: false,
  liveStreamEndTime: null,
  muxLiveStreamStatus: null,
  streamHasFinished: false,
  videoIsLoading: true,
  videoIsStalled: false,
};

test.each<[string | undefined, string, Partial<Parameters<typeof getStreamMessage>[0]>]>([
  ["Live stream will begin shortly", "a late instructor", {}],
  [undefined, "a stream that loads", { isLiveNow: true, muxLiveStreamStatus: "ACTIVE" }],
  ["The instructor is connecting...", "a connection", { muxLiveStreamStatus: "CONNECTED" }],
  [
    "The instructor has disconnected",
    "a stall",
    { isLiveNow: true, muxLiveStreamStatus: "DISCONNECTED", videoIsLoading: false, videoIsStalled: true },
  ],
  [undefined, "what is still on its way", { muxLiveStreamStatus: "DISCONNECTED", videoIsLoading: false }],
  [undefined, "a recording that loads", { liveStreamEndTime: 1, muxLiveStreamStatus: "IDLE" }],
  ["Live stream has ended", "the end", { liveStreamEndTime: 1, streamHasFinished: true }],
])("%p is said about %s", (title, _, state) => {
  expect(getStreamMessage({ ...waiting, ...state })?.title).toBe(title);
});

test("the controls go after a few seconds, unless something holds them, and leave the chat its place beside a message", async () => {
  jest.useFakeTimers();
  const playing = { isVideoHidden: false, isPaused: false };
  const { rerender, result } = await renderHook(useControlsVisibility, { initialProps: playing });
  const wait = async (milliseconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return result.current.isShown;
  };
  expect(await wait(2900)).toBe(true);
  expect(await wait(1700)).toBe(false);

  await act(() => result.current.onTouch());
  expect(result.current.isShown).toBe(true);
  await act(() => result.current.onTouch());
  expect(result.current.isShown).toBe(false);

  await rerender({ ...playing, isPaused: true });
  expect(await wait(60_000)).toBe(true);
  await rerender(playing);
  expect(await wait(2900)).toBe(true);
  expect(await wait(1700)).toBe(false);

  await act(() => result.current.onFocusChange(true));
  // The focus moves from one control to the next.
  await act(() => {
    result.current.onFocusChange(false);
    result.current.onFocusChange(true);
  });
  expect(await wait(60_000)).toBe(true);
  await act(() => result.current.onFocusChange(false));
  expect(await wait(4600)).toBe(false);

  await rerender({ ...playing, isVideoHidden: true });
  await act(() => result.current.onTouch());
  expect(result.current.wasTouchedRecently).toBe(true);
  expect(await wait(4600)).toBe(true);
  expect(result.current.wasTouchedRecently).toBe(false);
});
