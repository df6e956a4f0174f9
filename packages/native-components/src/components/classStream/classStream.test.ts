/*
 * Checks the rules behind the player without rendering it: where a second falls in the playlist,
 * which message replaces the video and when the controls are visible. The playlist and message
 * functions are called directly. The controls' hook runs under fake timers, so those tests advance
 * the clock themselves, inside `act`.
 */
import { act, renderHook } from "@testing-library/react-native";
import { getStreamMessage } from "./ClassStream.utils";
import { getPlaylistPosition, initialState, playbackReducer } from "./playlist";
import { useControlsVisibility } from "./useControlsVisibility";

/**
 * The playlist lasts 1200 seconds, and its second part starts at 600.
 */
const videos = [{ duration: 600 }, { duration: 600 }];

// A boundary belongs to the later part, so 600 is second 0 of part 1. Positions outside the
// playlist are clamped: -10 becomes the start, and 1200 or 5000 becomes one second before the end.
test.each([
  [-10, 0, 0],
  [599.5, 0, 599.5],
  [600, 1, 0],
  [1199, 1, 599],
  [1200, 1, 599],
  [5000, 1, 599],
])(
  "second %p of the playlist is in part %p at second %p",
  (seconds, videoAssetIndex, secondsToSkipInAsset) => {
    expect(getPlaylistPosition(seconds, videos)).toEqual({ secondsToSkipInAsset, videoAssetIndex });
  },
);

test("a jump updates the position at once, and further skips start from there", () => {
  const actions = [
    { type: "GO_TO", seconds: 620 },
    { type: "SKIP", seconds: -15 },
    { type: "SKIP", seconds: -15 },
  ] as const;
  // The jump to 620 lands in part 1. The skips then give 605 and 590, which is back in part 0.
  const state = actions.reduce((current, action) => playbackReducer(current, action, videos), initialState);
  expect(state).toEqual({ secondsToSkipInAsset: 590, totalPlaybackTime: 590, videoAssetIndex: 0 });
  // `toBe` compares identity. 590.7 is still within second 590, so the reducer has to return the
  // same object.
  expect(playbackReducer(state, { type: "UPDATE_PROGRESS", seconds: 590.7 }, videos)).toBe(state);
});

/**
 * A class that should have started but whose video is still loading. Each case below overrides
 * only the fields that matter to it.
 */
const waiting = {
  isAfterScheduledStartTime: true,
  isLiveNow: false,
  liveStreamEndTime: null,
  muxLiveStreamStatus: null,
  streamHasFinished: false,
  videoIsLoading: true,
  videoIsStalled: false,
};

// A recording can load while the status is still "IDLE". The end time has to rule out the message
// about a disconnected instructor.
test.each<[string | undefined, string, Partial<Parameters<typeof getStreamMessage>[0]>]>([
  ["Live stream will begin shortly", "while the instructor is late", {}],
  [undefined, "while the stream loads", { isLiveNow: true, muxLiveStreamStatus: "ACTIVE" }],
  ["The instructor is connecting...", "while the instructor connects", { muxLiveStreamStatus: "CONNECTED" }],
  [
    "The instructor has disconnected",
    "when the stream stalls because the instructor has disconnected",
    { isLiveNow: true, muxLiveStreamStatus: "DISCONNECTED", videoIsLoading: false, videoIsStalled: true },
  ],
  [
    undefined,
    "while the video plays on after a disconnection",
    { muxLiveStreamStatus: "DISCONNECTED", videoIsLoading: false },
  ],
  [undefined, "while a recording loads", { liveStreamEndTime: 1, muxLiveStreamStatus: "IDLE" }],
  ["Live stream has ended", "at the end of the stream", { liveStreamEndTime: 1, streamHasFinished: true }],
])("the message's title is %p %s", (title, _, state) => {
  // An undefined title means that the function returned null, so the video can be shown.
  expect(getStreamMessage({ ...waiting, ...state })?.title).toBe(title);
});

test("hides the controls a few seconds after the last touch, unless they are in use or a message replaces the video", async () => {
  jest.useFakeTimers();
  const playing = { isVideoHidden: false, isPaused: false };
  const { rerender, result } = await renderHook(useControlsVisibility, { initialProps: playing });
  const wait = async (milliseconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(milliseconds));
    return result.current.isShown;
  };
  expect(await wait(2900)).toBe(true);
  // 2900 + 1700 = 4600 milliseconds have passed by now. The controls may disappear at any moment
  // between the two checks.
  expect(await wait(1700)).toBe(false);

  await act(() => result.current.onTouch());
  expect(result.current.isShown).toBe(true);
  // The first touch brought the controls back. A second one while they are visible hides them at
  // once.
  await act(() => result.current.onTouch());
  expect(result.current.isShown).toBe(false);

  await rerender({ ...playing, isPaused: true });
  expect(await wait(60_000)).toBe(true);
  // The minute spent paused doesn't count: after playback resumes, the controls get their full
  // delay again.
  await rerender(playing);
  expect(await wait(2900)).toBe(true);
  expect(await wait(1700)).toBe(false);

  await act(() => result.current.onFocusChange(true));
  // When focus moves to another control, the old control loses it before the new one gets it.
  await act(() => {
    result.current.onFocusChange(false);
    result.current.onFocusChange(true);
  });
  expect(await wait(60_000)).toBe(true);
  await act(() => result.current.onFocusChange(false));
  expect(await wait(4600)).toBe(false);

  await rerender({ ...playing, isVideoHidden: true });
  await act(() => result.current.onTouch());
  // The two flags differ here. The touch is forgotten after the delay, but the controls stay for
  // as long as the video is hidden.
  expect(result.current.wasTouchedRecently).toBe(true);
  expect(await wait(4600)).toBe(true);
  expect(result.current.wasTouchedRecently).toBe(false);
});

test("shows the controls while the mouse moves, without a render for each event, and a click doesn't hide them", async () => {
  jest.useFakeTimers();
  let renderCount = 0;
  const { result } = await renderHook(() => {
    renderCount += 1;
    return useControlsVisibility({ isPaused: false, isVideoHidden: false });
  });
  // The events cover 100 × 100 milliseconds, or ten seconds. That is longer than the delay, so
  // each movement has to extend it.
  for (let event = 0; event < 100; event += 1) {
    await act(() => jest.advanceTimersByTimeAsync(100));
    await act(() => result.current.onMouseMove());
    expect(result.current.isShown).toBe(true);
  }
  // A render for each event would bring the count to at least 100.
  expect(renderCount).toBeLessThan(30);
  // In the test above, a touch hid visible controls. After mouse movement, it has to leave them
  // visible.
  await act(() => result.current.onTouch());
  expect(result.current.isShown).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(4600));
  expect(result.current.isShown).toBe(false);
});
