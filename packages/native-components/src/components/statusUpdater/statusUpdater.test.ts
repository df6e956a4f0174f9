import type { StatusUpdaterClass } from "./StatusUpdater.fragments";
import { getViewStatus } from "./StatusUpdater.utils";

const NOW = 1_800_000_000;
const MINUTE = 60;

const live: StatusUpdaterClass = {
  endTime: NOW + 60 * MINUTE,
  id: 1,
  isLiveStream: true,
  isVideoPublic: false,
  liveStreamEndTime: null,
  liveStreamStartTime: NOW,
  startTime: NOW,
  videos: [],
};
const late = { liveStreamStartTime: null, startTime: NOW - 30 * MINUTE };

test.each<[string | null, string, Partial<StatusUpdaterClass>, number?]>([
  ["WATCHING", "a live stream", {}],
  ["WATCHING", "one that runs late", { endTime: NOW - 1 }],
  ["WAITING", "a late instructor", late],
  [null, "one who never came", { ...late, endTime: NOW }],
  [null, "a stream long before its time", { startTime: NOW + 15 * MINUTE }],
  [null, "a class at a venue", { isLiveStream: false }],
  ["WATCHING", "a public recording", { isVideoPublic: true, liveStreamEndTime: NOW }],
  ["WATCHING", "one of which nothing else is known", { isVideoPublic: null, liveStreamEndTime: NOW }],
  [null, "a private one", { liveStreamEndTime: NOW }],
  ["WATCHING", "a page opened long before the class", {}, 180 * MINUTE],
  [null, "a page left open for two hours", { startTime: NOW - 150 * MINUTE }, 120 * MINUTE],
])("%p is reported of %s", (status, _, fields, age = 0) => {
  expect(getViewStatus({ ...live, ...fields }, { mountTime: NOW - age, now: NOW })).toBe(status);
});
