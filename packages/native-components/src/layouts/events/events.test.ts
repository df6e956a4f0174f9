/*
 * Checks how route parameters become query input, filter keys and filter titles. The input cases
 * share one search, at 9:30 on the 4th, and each lists only what its parameters change in the
 * default input.
 */
import { getDistanceTitle } from "../../components/distanceModal";
import {
  type EventsParams,
  getClassesInput,
  getFilterKey,
  getFormatTitle,
  getTimeTitle,
} from "./Events.utils";
import { formatHourRange, type Hours } from "./hours";

/**
 * Months count from 0, so 2 is March. The division turns milliseconds into seconds.
 */
const getUnixTime = (day: number, hour: number, minute = 0) =>
  new Date(2026, 2, day, hour, minute).getTime() / 1000;
const today = getUnixTime(4, 0);

const search = { latitude: 38.9, longitude: -77, now: getUnixTime(4, 9, 30), today };

/**
 * Without a selected day, the range runs from now to one second before midnight.
 */
const DEFAULT_INPUT = {
  includeFormats: ["IN_PERSON", "LIVE_STREAM"],
  lat: 38.9,
  long: -77,
  orderBy: { direction: "ASC", field: "startTime" },
  startTimeRange: { start: getUnixTime(4, 9, 30), end: getUnixTime(5, 0) - 1 },
  type: "CLASS",
};

// `toEqual` ignores undefined properties, so a case can remove a default with `type: undefined`.
// The third case selects a day that has passed and still gets today's range. An activity id of 0
// must survive as a real id, and a distance filter without a value falls back to 50 miles.
test.each<[EventsParams, object]>([
  [{}, {}],
  [{ format: "venue", startTime: 7 }, {}],
  [{ selectedDate: getUnixTime(3, 0) }, {}],
  [
    { format: "inPerson", isFormatOn: true },
    { includeFormats: ["IN_PERSON"], includeOwnedBy: ["INSTRUCTOR"], withinDistance: 50 },
  ],
  [
    { distance: 5, format: "venue", isDistanceOn: true, isFormatOn: true },
    { includeFormats: ["IN_PERSON"], includeOwnedBy: ["VENUE"], withinDistance: 5 },
  ],
  [
    { activityId: 0, isDistanceOn: true, isFavorite: false, isOpenGym: true },
    { activityIds: [0], type: undefined, withinDistance: 50 },
  ],
  [
    { endTime: 19, isTimeOn: true, selectedDate: getUnixTime(5, 0), startTime: 7 },
    { startTimeRange: { start: getUnixTime(5, 7), end: getUnixTime(5, 19) } },
  ],
  [
    { format: "onDemand", instructorId: 4, isVideoUploaded: false },
    {
      instructorId: 4,
      isOver: true,
      isVideo: true,
      isVideoUploaded: false,
      orderBy: { direction: "DESC", field: "startTime" },
      startTimeRange: undefined,
    },
  ],
])("the filters %j change the default query input by %j", (params, difference) => {
  expect(getClassesInput({ ...search, params })).toEqual({ ...DEFAULT_INPUT, ...difference });
});

test("the values of filters that are switched off don't change the filter key", () => {
  const getKey = (params: EventsParams) => getFilterKey({ params, today });
  // Distance, format and start time each have a switch, and all three are off here.
  expect(getKey({ distance: 5, format: "venue", startTime: 7 })).toBe(getKey({}));
  // The date has no switch, so choosing the 5th moves the time range and changes the key.
  expect(getKey({ selectedDate: getUnixTime(5, 0) })).not.toBe(getKey({}));
});

// The end of the day reads "11:59pm", not midnight. Hours outside the day are brought back into
// it, so -1 to 30 becomes the full day.
test.each<[Hours, string, string]>([
  [{}, "All day", "12:00am - 11:59pm"],
  [{ endTime: 20, startTime: 7 }, "7am - 8pm", "7:00am - 8:00pm"],
  [{ endTime: 12, startTime: 0 }, "12am - 12pm", "12:00am - 12:00pm"],
  [{ endTime: 24, startTime: 12 }, "12pm - 11:59pm", "12:00pm - 11:59pm"],
  [{ endTime: 30, startTime: -1 }, "All day", "12:00am - 11:59pm"],
])("the hours %j are shown as %j on the filter and as %j in its modal", (hours, chip, sheet) => {
  expect([getTimeTitle(hours), formatHourRange(hours, ":00")]).toEqual([chip, sheet]);
});

test("the distance and format filters show their values", () => {
  expect([undefined, 1, 5].map(getDistanceTitle)).toEqual(["Any Distance", "1 Mile", "5 Miles"]);
  expect(([undefined, "onDemand", "venue"] as const).map(getFormatTitle)).toEqual([
    "All",
    "On-demand",
    "Venue",
  ]);
});
