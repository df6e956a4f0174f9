import type { StreamedClass } from "./GenerateStreamKey.operations";
import { canCreateStreamKey, getStatusText, getStatusTextBackground } from "./GenerateStreamKey.utils";

test("a stream key can be created once, from 15 minutes before the start until the stream has ended", () => {
  jest.useFakeTimers({ now: 1_000_000 });
  const upcomingClass: Parameters<typeof canCreateStreamKey>[0] = {
    format: "LIVE_STREAM",
    isCancelled: false,
    liveStreamEndTime: null,
    startTime: 1000 + 15 * 60 - 1,
    streamKey: null,
  };
  expect(canCreateStreamKey(upcomingClass, true)).toBe(true);
  expect(canCreateStreamKey(upcomingClass, false)).toBe(false);
  for (const change of [
    { format: "IN_PERSON" as const },
    { isCancelled: true },
    { liveStreamEndTime: 900 },
    { startTime: 1000 + 15 * 60 },
    { streamKey: "live-1" },
  ]) {
    expect(canCreateStreamKey({ ...upcomingClass, ...change }, true)).toBe(false);
  }
});

test.each<[StreamedClass["muxLiveStreamStatus"], boolean, string, string]>([
  [null, true, "Live stream not started", "rgba(0, 0, 0, 0.25)"],
  ["ACTIVE", true, "Connected", "rgba(65, 187, 141, 0.8)"],
  ["CONNECTED", false, "Connecting...", "rgba(247, 159, 77, 0.8)"],
  ["IDLE", true, "Disconnected", "rgba(236, 58, 58, 0.8)"],
  ["DISCONNECTED", false, "Live stream ended", "rgba(0, 0, 0, 0.25)"],
])(
  "the stream status %p with isLiveNow %p is shown as %p",
  (muxLiveStreamStatus, isLiveNow, text, background) => {
    const statusText = getStatusText({ isLiveNow, muxLiveStreamStatus });
    expect([statusText, getStatusTextBackground({ statusText, theme: "LIGHT" })]).toEqual([text, background]);
  },
);
