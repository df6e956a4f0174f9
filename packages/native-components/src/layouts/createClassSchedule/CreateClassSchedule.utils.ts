import dayjs from "dayjs";
import { type RepeatRule, type RouteParams, validateInteger, validateStartTime } from "../../routes";
import { isWeb } from "../../utilities/platform";
import { parseCents } from "../../utilities/prices";
import { findSkillLevel } from "../../utilities/skillLevels";
import { MAX_UNIX_TIME } from "../../utilities/times";
import { CLASS_FORMAT, formatRepeatRule } from "../classForm";

/** What is typed on the form itself. The pickers keep their choices in the parameters of the screen. */
export type FormTexts = Readonly<Record<"description" | "directions" | "equipmentNeeded" | "price", string>>;

export const EMPTY_FORM_TEXTS: FormTexts = {
  description: "",
  directions: "",
  equipmentNeeded: "",
  price: "",
};

/** The parameters as the form reads them, with what holds where nothing was chosen. */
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
 * Whatever a link says, a new class begins as one of tomorrow. Browsers load a page again by themselves: there, what was
 * chosen stands in the address, and counts as long as it lies ahead.
 */
export const getInitialSchedule = (params: RouteParams["CreateClassSchedule"]) => {
  const duration = validateInteger(params?.duration) ?? 0;
  const startTime = validateInteger(params?.startTime) ?? 0;
  const isChosen = isWeb && startTime > dayjs().unix() && startTime <= MAX_UNIX_TIME;
  return {
    duration: isChosen && duration > 0 ? duration : 60,
    startTime: isChosen ? startTime : dayjs().add(1, "day").unix(),
  };
};

const MIN_PRICE = 100;

/** In it each rule of a series has a first class, also in the week in which the clocks go back. In seconds. */
const FIRST_WEEK_SECONDS = 8 * 24 * 3600;

type AlertTexts = { messageText: string; titleText: string };

/** What is still missing, the first thing only. */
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
 * The rules of a series have their own times, also earlier ones than the form. So it starts with its first day or, where that
 * has begun, with the next of these times. It is never the time of the press, by which the next one would be something else.
 */
const getSeriesStart = (startTime: number, repeatRules: readonly RepeatRule[]): number => {
  const day = dayjs.unix(startTime).startOf("day");
  const ruleTimes = repeatRules.map(({ time }) => dayjs(`${day.format("YYYY-MM-DD")}T${time}`).unix());
  const startTimes = [day.unix(), ...ruleTimes, startTime].sort((one, other) => one - other);
  return startTimes.find((time) => time > Date.now() / 1000) ?? startTime;
};

/** The class as the server takes it. One online has neither place nor price, whatever was entered before it became one. */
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

/** What a press on "Save" sends: one class, or a weekly series. */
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

/** Where the planned class stands in the instructor's schedule, or the first ones of the series. */
export const getOwnClassesInput = (
  { input: { startTime }, isRecurring }: PlannedClass,
  instructorId: number | null,
) => ({
  includeUnlisted: true,
  instructorId,
  startTimeRange: { end: isRecurring ? startTime + FIRST_WEEK_SECONDS : startTime, start: startTime },
});

export const isPlannedClass = (
  { classDetail, repeatRule }: StoredClass,
  { input, isRecurring }: PlannedClass,
): boolean => classDetail?.id === input.classDetailId && (repeatRule !== null) === isRecurring;

/** Groups the dollars and writes the cents out. Without any digit there is no price. */
export const formatPrice = (price: string): string => {
  if (!/\d/.test(price)) return "";
  const [dollars = "", cents] = (parseCents(price) / 100).toFixed(2).split(".");
  return `${dollars.replace(/\B(?=(\d{3})+$)/g, ",")}.${cents}`;
};

export const getRepeatRulesText = (repeatRules: readonly RepeatRule[]): string =>
  repeatRules.length
    ? `Repeats on ${repeatRules.map((rule) => formatRepeatRule(rule, " ")).join(", ")}`
    : "Set repeat rules";
