import type { StatusUpdaterClass } from "./StatusUpdater.fragments";
import { getViewerStatus } from "./StatusUpdater.utils";

const NOW = 1_800_000_000;
const SECONDS_PER_MINUTE = 60;

const live: StatusUpdaterClass = {
  endTime: NOW + 60 * SECONDS_PER_MINUTE,
  id: 1,
  isLiveStream: true,
  isVideoPublic: false,
  liveStreamEndTime: null,
  liveStreamStartTime: NOW,
  startTime: NOW,
  videos: [],
};
const late = { liveStreamStartTime: null, startTime: NOW - 30 * SECONDS_PER_MINUTE };

test.each<[string | null, string, Partial<StatusUpdaterClass>, number?]>([
  ["WATCHING", "a live stream", {}],
  ["WATCHING", "a live stream that runs late", { endTime: NOW - 1 }],
  ["WAITING", "a class whose instructor is late", late],
  [null, "a class whose instructor never came", { ...late, endTime: NOW }],
  [null, "a live stream 15 minutes before its scheduled start", { startTime: NOW + 15 * SECONDS_PER_MINUTE }],
  [null, "a class at a venue", { isLiveStream: false }],
  ["WATCHING", "a public recording", { isVideoPublic: true, liveStreamEndTime: NOW }],
  ["WATCHING", "a recording without a privacy setting", { isVideoPublic: null, liveStreamEndTime: NOW }],
  [null, "a private recording", { liveStreamEndTime: NOW }],
  ["WATCHING", "a page opened long before the class", {}, 180 * SECONDS_PER_MINUTE],
  [
    null,
    "a page left open for two hours",
    { startTime: NOW - 150 * SECONDS_PER_MINUTE },
    120 * SECONDS_PER_MINUTE,
  ],
])("the view status is %p for %s", (status, _, fields, age = 0) => {
  expect(getViewerStatus({ ...live, ...fields }, { mountTime: NOW - age, now: NOW })).toBe(status);
});
