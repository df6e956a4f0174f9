import dayjs from "dayjs";
import { type RepeatRule, type RouteParams, validateInteger, validateStartTime } from "../../routes";
import { isWeb } from "../../utilities/platform";
import { parseCents } from "../../utilities/prices";
import { findSkillLevel } from "../../utilities/skillLevels";
import { MAX_CLASS_SECONDS } from "../../utilities/times";
import { CLASS_FORMAT, formatRepeatRule, getLatestStart } from "../classForm";

/**
 * The texts that the instructor types in this form. Choices from pickers are stored in the route parameters
 * instead.
 */
export type FormTexts = Readonly<Record<"description" | "directions" | "equipmentNeeded" | "price", string>>;

export const EMPTY_FORM_TEXTS: FormTexts = {
  description: "",
  directions: "",
  equipmentNeeded: "",
  price: "",
};

/** Reads the instructor's choices from the route parameters. Missing ones get defaults. */
export const parseChoices = (params: RouteParams["CreateClassSchedule"]) => ({
  capacity: params?.capacity,
  duration: validateInteger(params?.duration) ?? null,
  format: params?.format === CLASS_FORMAT.inPerson ? CLASS_FORMAT.inPerson : CLASS_FORMAT.liveStream,
  googlePlaceId: params?.googlePlaceId,
  hasLimitedCapacity: params?.hasLimitedCapacity ?? false,
  isRecurring: params?.isRecurring ?? false,
  isVideoPublic: params?.isVideoPublic ?? true,
  repeatRules: params?.repeatRules ?? [],
  skillLevel: params?.skillLevel,
  startTime: validateStartTime(params?.startTime),
});

export type Choices = ReturnType<typeof parseChoices>;

/**
 * Returns the initial start time and duration: the same time tomorrow, and 60 minutes. Phones ignore other
 * values in a link. Browsers keep a future start time and its duration from the URL, so that a page reload
 * doesn't lose the instructor's choice. The limits are those of the dialogs for the date and the duration.
 */
export const getInitialSchedule = (params: RouteParams["CreateClassSchedule"]) => {
  const duration = validateInteger(params?.duration) ?? 0;
  const startTime = validateInteger(params?.startTime) ?? 0;
  const isChosen = isWeb && startTime > dayjs().unix() && startTime <= getLatestStart();
  return {
    duration: isChosen && duration > 0 && duration * 60 <= MAX_CLASS_SECONDS ? duration : 60,
    startTime: isChosen ? startTime : dayjs().add(1, "day").unix(),
  };
};

const MIN_PRICE = 100;

/**
 * Every repeat rule has its first class within this time after the start of the series. It is eight days
 * instead of seven, because the week in which daylight saving time ends is an hour longer.
 */
const FIRST_WEEK_SECONDS = 8 * 24 * 3600;

type AlertTexts = { messageText: string; titleText: string };

/** Returns the alert for the first missing or invalid value, or null if the class can be saved. */
export const getMissingFieldAlert = (
  { format, googlePlaceId, isRecurring, repeatRules }: Choices,
  { hasTemplate, price }: { hasTemplate: boolean; price: string },
): AlertTexts | null => {
  const isInPerson = format === CLASS_FORMAT.inPerson;
  if (isInPerson && parseCents(price) < MIN_PRICE) {
    return {
      messageText: "Please adjust your in-person event price before continuing.",
      titleText: "$1.00 Minimum",
    };
  }
  if (isInPerson && !googlePlaceId) {
    return { messageText: "Please enter a location for your class before continuing", titleText: "Oops!" };
  }
  const titleText = "Almost there...";
  if (!hasTemplate) return { messageText: "Please choose a class", titleText };
  if (isRecurring && !repeatRules.length) {
    return { messageText: "Please select at least 1 repeat rule", titleText };
  }
  return null;
};

/**
 * Returns the time from which a series starts. This is the beginning of its first day, because repeat rules
 * may have earlier times than the form. If that day has already begun, returns the next time of a rule or of
 * the form. Don't use the current time, because a retry would then look like a different series.
 */
const getSeriesStart = (startTime: number, repeatRules: readonly RepeatRule[]): number => {
  const day = dayjs.unix(startTime).startOf("day");
  const ruleTimes = repeatRules.map(({ time }) => dayjs(`${day.format("YYYY-MM-DD")}T${time}`).unix());
  const startTimes = [day.unix(), ...ruleTimes, startTime].sort((one, other) => one - other);
  return startTimes.find((time) => time > Date.now() / 1000) ?? startTime;
};

/**
 * Returns the class as the server expects it. An online class has no place, capacity or price, even if the
 * instructor entered them.
 */
export const getClassInput = (
  {
    capacity,
    duration,
    format,
    googlePlaceId,
    hasLimitedCapacity,
    isRecurring,
    repeatRules,
    skillLevel,
    startTime,
  }: Choices,
  { description, directions, equipmentNeeded, price }: FormTexts,
  classDetailId: number,
) => {
  const isInPerson = format === CLASS_FORMAT.inPerson;
  return {
    capacity: isInPerson ? (capacity ?? null) : null,
    classDetailId,
    description,
    directions: (isInPerson && directions) || null,
    dropInPrice: (isInPerson && parseCents(price)) || null,
    duration,
    equipmentNeeded,
    format,
    googlePlaceId: isInPerson ? googlePlaceId : undefined,
    hasLimitedCapacity: isInPerson && hasLimitedCapacity,
    skillLevel: findSkillLevel(skillLevel)?.id,
    startTime: isRecurring ? getSeriesStart(startTime, repeatRules) : startTime,
  };
};

/** Returns what "Save" sends: a single class or a weekly series. */
export const getPlannedClass = (choices: Choices, formTexts: FormTexts, classDetailId: number) => ({
  input: getClassInput(choices, formTexts, classDetailId),
  isRecurring: choices.isRecurring,
  isVideoPublic: choices.isVideoPublic,
  repeatRules: [...choices.repeatRules],
});
export type PlannedClass = ReturnType<typeof getPlannedClass>;

type StoredClass = {
  readonly classDetail: { readonly id: number } | null;
  readonly repeatRule: { readonly id: number } | null;
  readonly startTime: number | null;
};

/**
 * Returns the query input for finding the planned class among the instructor's classes. For a series, the
 * query finds its first classes.
 */
export const getPlannedClassSearch = (
  { input: { startTime }, isRecurring }: PlannedClass,
  instructorId: number | null,
) => ({
  includeUnlisted: true,
  instructorId,
  startTimeRange: { end: isRecurring ? startTime + FIRST_WEEK_SECONDS : startTime, start: startTime },
});

export const matchesPlannedClass = (
  { classDetail, repeatRule }: StoredClass,
  { input, isRecurring }: PlannedClass,
): boolean => classDetail?.id === input.classDetailId && (repeatRule !== null) === isRecurring;

/**
 * Formats a typed price, for example as "1,234.50". Returns an empty string if the text contains no digit.
 */
export const formatTypedPrice = (price: string): string => {
  if (!/\d/.test(price)) return "";
  const [dollars = "", cents] = (parseCents(price) / 100).toFixed(2).split(".");
  return `${dollars.replace(/\B(?=(\d{3})+$)/g, ",")}.${cents}`;
};

export const getRepeatRulesText = (repeatRules: readonly RepeatRule[]): string =>
  repeatRules.length
    ? `Repeats on ${repeatRules.map((rule) => formatRepeatRule(rule, " ")).join(", ")}`
    : "Set repeat rules";
