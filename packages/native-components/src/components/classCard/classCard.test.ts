import type { ClassCardClass } from "./ClassCard.fragments";
import { canStreamStatusChange, getTimeText } from "./ClassCard.utils";

const getUnixTime = (day: number, hour = 0, minute = 0) =>
  new Date(2026, 2, day, hour, minute).getTime() / 1000;

const upcomingClass = {
  format: "LIVE_STREAM",
  gym: null,
  isCancelled: null,
  isLiveNow: null,
  isOver: false,
  startTime: getUnixTime(4, 19, 5),
  today: getUnixTime(4),
  videos: null,
} as const;

const gym = { id: 1 } as ClassCardClass["gym"];
const videos = [{ id: 1 }];

test.each<[Partial<Parameters<typeof getTimeText>[0]>, string]>([
  [{}, "Today at 7:05pm"],
  [{ startTime: getUnixTime(5, 0, 30) }, "Tomorrow at 12:30am"],
  [{ startTime: getUnixTime(12, 19) }, "Thursday at 7:00pm"],
  [{ isLiveNow: true, isOver: true }, "Live since 7:05pm"],
  [{ isCancelled: true, isLiveNow: true }, "Cancelled"],
  [{ isOver: true }, "Stream has ended"],
  [{ gym, isOver: true, videos: [] }, "Class has ended"],
  [{ format: "IN_PERSON", isOver: true }, "Class has ended"],
  [{ isOver: true, videos }, "Mar 04, 2026 7:05pm"],
])("the time of a class with %j reads %s", (changes, text) => {
  expect(getTimeText({ ...upcomingClass, ...changes })).toBe(text);
});

test("the status can only change for a live stream that isn't over or cancelled", () => {
  const stream = { format: "LIVE_STREAM", isCancelled: null, liveStreamEndTime: null, videos: null } as const;
  expect(canStreamStatusChange(stream)).toBe(true);
  for (const change of [
    { format: "IN_PERSON" },
    { isCancelled: true },
    { liveStreamEndTime: 1 },
    { videos },
  ] as const)
    expect(canStreamStatusChange({ ...stream, ...change })).toBe(false);
});
