import { getStoredParams, readParams } from "./UpdateClassSchedule.utils";

const stored = {
  endTime: 4_500,
  hasLimitedCapacity: true,
  skillLevel: "EXPERT",
  startTime: 1_800,
  totalCapacity: 12,
} as const;

test("the form starts from what is stored, and from nothing where nothing is", () => {
  expect(readParams(getStoredParams(stored))).toEqual({
    capacity: 12,
    duration: 45,
    googlePlaceId: undefined,
    hasLimitedCapacity: true,
    skillLevel: "EXPERT",
    startTime: 1_800,
  });
  const endless = { ...stored, endTime: null, hasLimitedCapacity: null, skillLevel: null, totalCapacity: 0 };
  expect(readParams(getStoredParams(endless))).toEqual({
    capacity: undefined,
    duration: undefined,
    googlePlaceId: undefined,
    hasLimitedCapacity: false,
    skillLevel: "ALL_LEVELS",
    startTime: 1_800,
  });
});
