import { getSelectedDay } from "../../components/dayPicker";
import { CLEARED_FILTERS as CLEARED_COMMON_FILTERS } from "../../components/listFilters";
import type { VariablesOf } from "../../graphql";
import type { RouteParams } from "../../routes";
import { getTimeRange, SOONEST_FIRST } from "../../utilities/times";
import type { classesQuery } from "./Events.operations";
import { DAY_END, formatHourRange, type Hours, normalizeHours } from "./hours";

export type EventsParams = NonNullable<RouteParams["Events"]>;
type ClassesInput = VariablesOf<typeof classesQuery>["input"];

const MAX_IN_PERSON_MILES = 50;

type FormatFilter = Pick<ClassesInput, "includeFormats" | "includeOwnedBy"> & { title: string };

const FORMAT_FILTERS: { readonly [Format in NonNullable<EventsParams["format"]>]: FormatFilter } = {
  inPerson: { includeFormats: ["IN_PERSON"], includeOwnedBy: ["INSTRUCTOR"], title: "In-person" },
  onDemand: { includeFormats: ["LIVE_STREAM"], includeOwnedBy: ["INSTRUCTOR"], title: "On-demand" },
  venue: { includeFormats: ["IN_PERSON"], includeOwnedBy: ["VENUE"], title: "Venue" },
  virtual: { includeFormats: ["LIVE_STREAM"], includeOwnedBy: ["INSTRUCTOR"], title: "Livestream" },
};

const ALL_FORMATS: FormatFilter = { includeFormats: ["IN_PERSON", "LIVE_STREAM"], title: "All" };

type Format = Pick<EventsParams, "format" | "isFormatOn">;

/**
 * Returns the filter for the chosen format. Unknown formats count as "All", because a shared link can contain
 * any text.
 */
const getFormatFilter = ({ format, isFormatOn }: Format): FormatFilter =>
  isFormatOn && format ? (FORMAT_FILTERS[format] ?? ALL_FORMATS) : ALL_FORMATS;

export const getFormatTitle = (format: EventsParams["format"]): string =>
  getFormatFilter({ format, isFormatOn: true }).title;

/** Returns the maximum distance in miles, or undefined for any distance. */
const getWithinDistance = ({
  distance,
  format,
  isDistanceOn,
  isFormatOn,
}: Format & Pick<EventsParams, "distance" | "isDistanceOn">): number | undefined => {
  if (isDistanceOn) return distance || MAX_IN_PERSON_MILES;
  return isFormatOn && format === "inPerson" ? MAX_IN_PERSON_MILES : undefined;
};

type Search = {
  latitude: number | null;
  longitude: number | null;
  /** The current time, rounded down to the minute, in Unix seconds. */
  now: number;
  params: EventsParams;
  /** The start of the current day, in Unix seconds. */
  today: number;
};

/**
 * Returns the query input for the filters. If `format` is "onDemand", the query only finds recordings. This
 * is also the case after the user has turned off the format filter, because `format` then keeps its value.
 */
export const getClassesInput = ({ latitude, longitude, now, params, today }: Search): ClassesInput => {
  const { includeFormats, includeOwnedBy } = getFormatFilter(params);
  const commonInput: ClassesInput = {
    activityIds: params.activityId == null ? undefined : [params.activityId],
    includeFormats,
    includeOwnedBy,
    instructorId: params.instructorId ?? undefined,
    isFavorite: params.isFavorite || undefined,
    isVideoUploaded: params.isVideoUploaded ?? undefined,
    lat: latitude,
    long: longitude,
    type: params.isOpenGym ? undefined : "CLASS",
    withinDistance: getWithinDistance(params),
  };
  return params.format === "onDemand"
    ? { ...commonInput, isOver: true, isVideo: true, orderBy: { direction: "DESC", field: "startTime" } }
    : {
        ...commonInput,
        orderBy: SOONEST_FIRST,
        startTimeRange: getTimeRange({
          day: getSelectedDay(params.selectedDate, today),
          isTimeOn: params.isTimeOn ?? false,
          now,
          timeRange: [params.startTime ?? 0, params.endTime ?? DAY_END],
        }),
      };
};

/** Returns a key that changes with the filters, but not with the time or the user's position. */
export const getFilterKey = (search: Pick<Search, "params" | "today">): string =>
  JSON.stringify(getClassesInput({ ...search, latitude: null, longitude: null, now: 0 }));

export const getTimeTitle = (hours: Hours): string => {
  const { end, start } = normalizeHours(hours);
  return start === 0 && end === DAY_END ? "All day" : formatHourRange(hours);
};

type HideableFilter = "Activity" | "Date" | "Distance" | "Format" | "OpenGym" | "Time";

/** The route parameters that only the previous screen or a link sets. "Clear Filters" keeps their values. */
type FixedParam = "instructorId" | "isVideoUploaded" | `is${HideableFilter}Hidden`;

/** The route parameters that "Clear Filters" resets. */
export const CLEARED_FILTERS = {
  ...CLEARED_COMMON_FILTERS,
  endTime: undefined,
  format: undefined,
  isFormatOn: undefined,
  isOpenGym: undefined,
  isTimeOn: undefined,
  selectedDate: undefined,
  startTime: undefined,
} satisfies Record<Exclude<keyof EventsParams, FixedParam>, undefined>;
