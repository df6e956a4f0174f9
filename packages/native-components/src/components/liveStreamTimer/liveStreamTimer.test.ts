import { getClockText, getViewersTotal } from "./LiveStreamTimer.utils";

test.each([
  [0, "00:00:00"],
  [59, "00:00:59"],
  [86_399, "23:59:59"],
  [90_061, "01:01:01"],
])("%p seconds are shown as %s", (seconds, text) => {
  expect(getClockText(seconds)).toBe(text);
});

test("someone who is both watching and waiting counts once", () => {
  expect(
    getViewersTotal({ liveStreamCurrentViewers: [{ id: 1 }], liveStreamWaiters: [{ id: 1 }, { id: 2 }] }),
  ).toBe(2);
  expect(getViewersTotal({ liveStreamCurrentViewers: null, liveStreamWaiters: null })).toBe(0);
});
