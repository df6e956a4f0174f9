/*
 * Checks how stored classes become form choices and how the clock and the stream times determine
 * the phase. The first test sends values through getStoredParams and parseChoices together, as the
 * editor does.
 */
import { getClassPhase, getStoredParams, parseChoices } from "./UpdateClassSchedule.utils";

/**
 * The times are in seconds: (4,500 - 1,800) / 60 gives the expected duration of 45 minutes.
 */
const stored = {
  endTime: 4_500,
  hasLimitedCapacity: true,
  skillLevel: "EXPERT",
  startTime: 1_800,
  totalCapacity: 12,
} as const;

test("the form starts with the stored values, and with defaults for missing ones", () => {
  expect(parseChoices(getStoredParams(stored))).toEqual({
    capacity: 12,
    duration: 45,
    googlePlaceId: undefined,
    hasLimitedCapacity: true,
    skillLevel: "EXPERT",
    startTime: 1_800,
  });
  // Without an end time there is no duration, and a capacity of 0 counts as not set.
  const classWithNulls = {
    ...stored,
    endTime: null,
    hasLimitedCapacity: null,
    skillLevel: null,
    totalCapacity: 0,
  };
  expect(parseChoices(getStoredParams(classWithNulls))).toEqual({
    capacity: undefined,
    duration: undefined,
    googlePlaceId: undefined,
    hasLimitedCapacity: false,
    skillLevel: "ALL_LEVELS",
    startTime: 1_800,
  });
});

test.each([
  ["IN_PERSON", {}, "PAST"],
  ["LIVE_STREAM", {}, "PLANNED"],
  ["LIVE_STREAM", { liveStreamStartTime: 1 }, "ON_AIR"],
  ["LIVE_STREAM", { liveStreamEndTime: 2, liveStreamStartTime: 1 }, "PAST"],
  ["LIVE_STREAM", { endTime: 2 }, "PAST"],
] as const)(
  "a class that was scheduled to start two minutes ago (%s, %p) is in the phase %s",
  (format, changes, phase) => {
    const startTime = Date.now() / 1000 - 120;
    // The end is still 58 minutes away, so an online class can start late. The changes are spread
    // last to override these times.
    const times = {
      endTime: startTime + 3600,
      liveStreamEndTime: null,
      liveStreamStartTime: null,
      startTime,
    };
    expect(getClassPhase({ format, ...times, ...changes })).toBe(phase);
  },
);
