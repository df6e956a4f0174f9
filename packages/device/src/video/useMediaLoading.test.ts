import { act, render, renderHook } from "@testing-library/react-native";
import { createElement, createRef } from "react";
import { AppState } from "react-native";
import { PhoneVideo } from "./PhoneVideo";
import type { VideoHandle } from "./types";
import { useMediaLoading } from "./useMediaLoading";

const listeners: Record<string, (event: object) => void> = {};

const mockPlayer = {
  addListener: (name: string, listener: (event: object) => void) => {
    listeners[name] = listener;
    return { remove: () => undefined };
  },
  currentTime: 0,
  isLive: false,
  isPlaying: false,
  pause: () => undefined,
  play: jest.fn(),
  playing: false,
  replaceAsync: jest.fn(async () => listeners.sourceChange?.({})),
  showNowPlayingNotification: false,
  status: "loading",
  // Android doesn't start the player's service while the phone is locked.
  set staysActiveInBackground(_: boolean) {
    if (AppState.currentState === "background") throw new Error("Not allowed to start service");
  },
};

jest.mock("expo-video", () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

/** Changes the state of the mocked player, and fires one of its events. */
const emit = (event: string, changes: Partial<typeof mockPlayer>) =>
  act(() => listeners[event]?.(Object.assign(mockPlayer, changes)));

test("seeking is delayed until the media that it is meant for has loaded", async () => {
  const ref = createRef<VideoHandle>();
  const seek = jest.fn();
  const { rerender, result } = await renderHook(
    (uri: string) => useMediaLoading({ paused: false, ref, uri }, seek),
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

test("lost media is loaded again and continues where it was", async () => {
  jest.useFakeTimers();
  const seek = jest.fn();
  const { result } = await renderHook(() => useMediaLoading({ paused: false, uri: "part-1" }, seek));
  result.current.handleLoaded();
  // The first retry fails, too, because the network is still down.
  for (const seconds of [12, 0]) {
    await act(() => result.current.handleError(seconds));
    await act(() => jest.advanceTimersByTime(10_000));
  }
  expect(result.current.attempt).toBe(2);
  result.current.handleLoaded();
  expect(seek.mock.calls).toEqual([[12]]);
  // An iPhone's player may have reloaded the media before the retry.
  await act(() => result.current.handleError(30));
  result.current.handleLoaded();
  await act(() => jest.advanceTimersByTime(10_000));
  expect(result.current.attempt).toBe(2);
});

test.each([
  ["a recording continues where it was interrupted", false, 12],
  ["a live stream continues live", true, 0],
])("after two retries, %s", async (_, isLive, seconds) => {
  jest.useFakeTimers();
  await render(createElement(PhoneVideo, { paused: false, uri: "class" }));
  await emit("sourceLoad", { isLive, status: "readyToPlay" });
  // After an error, Android's player no longer knows that the stream was live.
  await emit("statusChange", { currentTime: 12, isLive: false, status: "error" });
  await act(() => jest.advanceTimersByTime(10_000));
  await emit("statusChange", { currentTime: 0, status: "error" });
  // An iPhone's player also fires this event for media that couldn't be loaded.
  await emit("sourceLoad", {});
  expect(mockPlayer.currentTime).toBe(0);
  await act(() => jest.advanceTimersByTime(10_000));
  await emit("sourceLoad", { status: "readyToPlay" });
  expect(mockPlayer.currentTime).toBe(seconds);
});

test("without `sourceLoad`, a class starts when it is first ready, and again only after it was reloaded", async () => {
  jest.useFakeTimers();
  const onLoad = jest.fn();
  const reportReady = () => emit("statusChange", { status: "readyToPlay" });
  await render(createElement(PhoneVideo, { onLoad, paused: false, uri: "class" }));
  mockPlayer.play.mockClear();
  await reportReady();
  expect(onLoad).toHaveBeenCalledTimes(1);
  // The player also reports this after a call has paused the class, and an iPhone's even after an error.
  await reportReady();
  await emit("statusChange", { status: "error" });
  await reportReady();
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
  await act(() => jest.advanceTimersByTime(10_000));
  await reportReady();
  expect(mockPlayer.play).toHaveBeenCalledTimes(2);
});

test.each([
  ["a class that fails on a locked Android phone is reloaded, although timers don't run there", true, 1],
  ["a class that was paused by a call isn't reloaded before the phone is unlocked", false, 0],
])("%s", async (_, isPlaying, loads) => {
  jest.useFakeTimers();
  await render(createElement(PhoneVideo, { paused: false, uri: "class" }));
  await emit("sourceLoad", { status: "readyToPlay" });
  await emit("playingChange", { isPlaying });
  await emit("statusChange", { status: "error" });
  mockPlayer.replaceAsync.mockClear();
  jest.setSystemTime(Date.now() + 10_000);
  await emit("timeUpdate", {});
  await emit("timeUpdate", {});
  expect(mockPlayer.replaceAsync).toHaveBeenCalledTimes(loads);
  await act(() => jest.advanceTimersByTime(10_000));
  expect(mockPlayer.replaceAsync).toHaveBeenCalledTimes(1);
});

test("a class that begins on a locked Android phone gets its notification after the unlock", async () => {
  Object.assign(AppState, { currentState: "background" });
  await render(createElement(PhoneVideo, { paused: false, uri: "class" }));
  expect(mockPlayer.showNowPlayingNotification).toBe(false);
  Object.assign(AppState, { currentState: "active" });
  jest.mocked(AppState.addEventListener).mock.lastCall?.[1]("active");
  expect(mockPlayer.showNowPlayingNotification).toBe(true);
});

test("reports no progress while paused, and no end if there is no media", async () => {
  const report = jest.fn();
  const props = { onEnd: () => report("end"), onProgress: () => report("progress"), paused: false };
  const { rerender } = await render(createElement(PhoneVideo, { ...props, uri: null }));
  await emit("playToEnd", {});
  await rerender(createElement(PhoneVideo, { ...props, uri: "class" }));
  await emit("timeUpdate", { playing: false });
  expect(report).not.toHaveBeenCalled();
  await emit("timeUpdate", { playing: true });
  await emit("playToEnd", { playing: false });
  expect(report.mock.calls).toEqual([["progress"], ["end"]]);
});

test.each([
  ["a call", { playing: false, status: "readyToPlay" }, [[true]]],
  ["a slow connection", { playing: false, status: "loading" }, []],
])(
  "reports a pause by the phone, but not an interruption by a slow connection: %s",
  async (_, change, reports) => {
    jest.useFakeTimers();
    const onPausedChange = jest.fn();
    const props = { onPausedChange, uri: "class" };
    const { rerender } = await render(createElement(PhoneVideo, { ...props, paused: false }));
    await emit("playingChange", change);
    await act(() => jest.advanceTimersByTime(1500));
    expect(onPausedChange.mock.calls).toEqual(reports);
    await rerender(createElement(PhoneVideo, { ...props, paused: true }));
    await emit("playingChange", change);
    await act(() => jest.advanceTimersByTime(1500));
    expect(onPausedChange.mock.calls).toEqual(reports);
  },
);

test("reports a class as loaded only once its picture can be shown", async () => {
  const onLoad = jest.fn();
  await render(createElement(PhoneVideo, { onLoad, paused: false, uri: "class" }));
  await emit("sourceLoad", { status: "loading" });
  expect(onLoad).not.toHaveBeenCalled();
  await emit("statusChange", { status: "readyToPlay" });
  expect(onLoad).toHaveBeenCalledTimes(1);
});

test.each([
  ["reloads a live class after a long pause", true, 20_000, 1],
  ["resumes a live class after a short pause", true, 10_000, 0],
  ["resumes a recording after any pause", false, 20_000, 0],
])("%s", async (_, isLive, pause, loads) => {
  jest.useFakeTimers();
  const onPausedChange = jest.fn();
  const props = { onPausedChange, uri: "class" };
  const { rerender } = await render(createElement(PhoneVideo, { ...props, paused: false }));
  await emit("sourceLoad", { isLive, status: "readyToPlay" });
  mockPlayer.replaceAsync.mockClear();
  await rerender(createElement(PhoneVideo, { ...props, paused: true }));
  await act(() => jest.advanceTimersByTime(pause));
  mockPlayer.play.mockClear();
  await rerender(createElement(PhoneVideo, { ...props, paused: false }));
  expect(mockPlayer.replaceAsync).toHaveBeenCalledTimes(loads);
  await emit("statusChange", { status: "readyToPlay" });
  expect(mockPlayer.play).toHaveBeenCalledTimes(1);
  // Let time pass without running timers, as if the app were suspended during the pause.
  await emit("playingChange", { isPlaying: false });
  jest.setSystemTime(Date.now() + pause);
  await emit("playingChange", { isPlaying: true });
  expect(mockPlayer.replaceAsync).toHaveBeenCalledTimes(2 * loads);
  expect(onPausedChange).toHaveBeenCalledTimes(loads);
});
