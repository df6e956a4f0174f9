import { type RouteParams, validateInteger, validateStartTime } from "../../routes";
import { findSkillLevel } from "../../utilities/skillLevels";
import { CLASS_FORMAT } from "../classForm";
import type { ClassChange, ScheduledClass } from "./UpdateClassSchedule.operations";

/**
 * The texts that the instructor types into the form. Choices from pickers are in the route parameters
 * instead.
 */
export type FormTexts = Readonly<
  Record<"description" | "equipmentNeeded" | "name" | "note", string> & { directions: string | null }
>;

export const EMPTY_FORM_TEXTS: FormTexts = {
  description: "",
  directions: null,
  equipmentNeeded: "",
  name: "",
  note: "",
};

export const getStoredTexts = ({
  description,
  directions,
  equipmentNeeded,
  name,
}: Pick<ScheduledClass, "description" | "directions" | "equipmentNeeded" | "name">): FormTexts => ({
  description: description ?? "",
  directions,
  equipmentNeeded: equipmentNeeded ?? "",
  name: name ?? "",
  note: "",
});

/**
 * Prepares a value for a comparison. All empty values become null. Strings are trimmed, as they are on the
 * server.
 */
const normalizeForComparison = (value: unknown) => (typeof value === "string" ? value.trim() : value) || null;

/** Returns the initial values of the pickers, as route parameters. */
export const getStoredParams = ({
  endTime,
  hasLimitedCapacity,
  skillLevel,
  startTime,
  totalCapacity,
}: Pick<
  ScheduledClass,
  "endTime" | "hasLimitedCapacity" | "skillLevel" | "startTime" | "totalCapacity"
>): RouteParams["UpdateClassSchedule"] => ({
  capacity: totalCapacity || undefined,
  duration: endTime == null || startTime == null ? undefined : Math.trunc((endTime - startTime) / 60),
  hasLimitedCapacity: hasLimitedCapacity ?? false,
  skillLevel: skillLevel ?? "ALL_LEVELS",
  startTime: startTime ?? undefined,
});

/**
 * Returns whether the stored class matches the form. The note to the attendees isn't compared, because it
 * isn't stored.
 */
export const isChangeSaved = (
  stored: ScheduledClass,
  { capacity, id, note, ...others }: ClassChange,
): boolean => {
  const sentValues = others.hasLimitedCapacity ? { capacity, ...others } : others;
  const { googlePlace, ...params } = { ...getStoredParams(stored), googlePlace: stored.googlePlace };
  const storedValues = { ...getStoredTexts(stored), ...params, googlePlaceId: googlePlace?.id };
  return Object.entries(sentValues).every(
    ([name, value]) =>
      normalizeForComparison(value) ===
      normalizeForComparison(storedValues[name as keyof typeof storedValues]),
  );
};

/**
 * Returns the stored values that are missing from the route parameters. Existing parameters are newer: after
 * a reload, a picker may return its choice before the class has loaded.
 */
export const getMissingParams = (
  stored: RouteParams["UpdateClassSchedule"],
  chosen: RouteParams["UpdateClassSchedule"],
) => {
  const present: Readonly<Record<string, unknown>> = { ...chosen };
  return Object.fromEntries(Object.entries({ ...stored }).filter(([name]) => present[name] == null));
};

/**
 * The phase of a class, which determines what can be edited. While a class is on air, its time is fixed. Once
 * it is past, only fields that describe it, such as its name, can be changed.
 */
export type Phase = "PLANNED" | "ON_AIR" | "PAST";

/**
 * Returns the phase of a class. An in-person class is past after its start time. An online class can still
 * start until its scheduled end, because the instructor may be late or may postpone it.
 */
export const getClassPhase = ({
  endTime,
  format,
  liveStreamEndTime,
  liveStreamStartTime,
  startTime,
}: Pick<
  ScheduledClass,
  "endTime" | "format" | "liveStreamEndTime" | "liveStreamStartTime" | "startTime"
>): Phase => {
  if (liveStreamEndTime != null) return "PAST";
  if (liveStreamStartTime != null) return "ON_AIR";
  const latestStart = format === CLASS_FORMAT.inPerson ? startTime : (endTime ?? startTime);
  return latestStart != null && Date.now() / 1000 > latestStart ? "PAST" : "PLANNED";
};

/** Returns the stored values of all fields that can no longer be changed. The form hides these fields. */
export const getLockedValues = (
  classInstance: ScheduledClass,
  phase: Phase,
): { params: object; texts: Partial<FormTexts> } => {
  if (phase === "PLANNED") return { params: {}, texts: {} };
  const { skillLevel: _, ...params } = { ...getStoredParams(classInstance) };
  const { duration, startTime } = params;
  if (phase === "ON_AIR") return { params: { duration, startTime }, texts: {} };
  const { directions, googlePlace } = classInstance;
  return { params: { ...params, googlePlaceId: googlePlace?.id }, texts: { directions } };
};

/**
 * Returns whether the instructor has changed a field that is locked by now, because the class has started in
 * the meantime.
 */
export const hasChangedLockedValue = (formValues: Choices & FormTexts, lockedValues: object): boolean =>
  Object.entries(lockedValues).some(([name, value]) => {
    const formValue = formValues[name as keyof typeof formValues];
    return formValue !== undefined && normalizeForComparison(formValue) !== normalizeForComparison(value);
  });

/** Parses the route parameters into the choices that the form shows. */
export const parseChoices = (params: RouteParams["UpdateClassSchedule"]) => ({
  capacity: validateInteger(params?.capacity),
  duration: validateInteger(params?.duration),
  googlePlaceId: params?.googlePlaceId,
  hasLimitedCapacity: params?.hasLimitedCapacity ?? false,
  skillLevel: findSkillLevel(params?.skillLevel)?.id ?? "ALL_LEVELS",
  startTime: validateStartTime(params?.startTime),
});

export type Choices = ReturnType<typeof parseChoices>;

/**
 * Returns whether the class would already be over with the new duration. Doesn't check a new start time,
 * because the server rejects start times in the past.
 */
export const wouldClassBeOver = (
  { duration, startTime }: Choices,
  stored: Pick<ScheduledClass, "startTime">,
): boolean =>
  startTime === stored.startTime && duration !== undefined && startTime + duration * 60 <= Date.now() / 1000;

/** The dialogs that can open on top of the form. */
export type Dialog = "cancelClass" | "cancelOptions" | "cancelSeries" | "lockedPrice" | "lockedType" | "save";

export const LOCKED_TEXTS: { readonly [Name in Dialog]?: { messageText: string; titleText: string } } = {
  lockedPrice: {
    messageText: "After an event is created, its price cannot be changed.",
    titleText: "Can’t edit price",
  },
  lockedType: {
    messageText: "After an event is created, its In-person/Online type cannot be changed.",
    titleText: "Can’t edit type",
  },
};
