import { type RouteParams, validateInteger, validateStartTime } from "../../routes";
import { findSkillLevel } from "../../utilities/skillLevels";
import { CLASS_FORMAT } from "../classForm";
import type { ClassChange, ScheduledClass } from "./UpdateClassSchedule.operations";

/** What is typed on the form itself. The pickers keep their choices in the parameters of the screen. */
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

/** Nothing is the same in all its forms, and the server may trim a text. */
const normalize = (value: unknown) => (typeof value === "string" ? value.trim() : value) || null;

/** What the pickers start from. */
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

/** Whether the class is as the form wants it. The note to those who booked is kept nowhere. */
export const isChangeSaved = (
  stored: ScheduledClass,
  { capacity, id, note, ...others }: ClassChange,
): boolean => {
  const sentValues = others.hasLimitedCapacity ? { capacity, ...others } : others;
  const { googlePlace, ...params } = { ...getStoredParams(stored), googlePlace: stored.googlePlace };
  const storedValues = { ...getStoredTexts(stored), ...params, googlePlaceId: googlePlace?.id };
  return Object.entries(sentValues).every(
    ([name, value]) => normalize(value) === normalize(storedValues[name as keyof typeof storedValues]),
  );
};

/** Those that no picker has handed over yet. One may have done so first, when the page was loaded again on the picker. */
export const getMissingParams = (
  stored: RouteParams["UpdateClassSchedule"],
  chosen: RouteParams["UpdateClassSchedule"],
) => {
  const present: Readonly<Record<string, unknown>> = { ...chosen };
  return Object.fromEntries(Object.entries({ ...stored }).filter(([name]) => present[name] == null));
};

/** How far a class has come. While it is on air its time is settled, and afterwards all but what describes it. */
export type Phase = "PLANNED" | "ON_AIR" | "PAST";

/** An online class can still go on air, or be put off, until it was to end. In a room it begins by the clock. */
export const getPhase = ({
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

/** What the form no longer shows, as it is stored. */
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

/** Whether something was changed that is settled by now. */
export const hasChangedLockedValue = (formValues: Choices & FormTexts, lockedValues: object): boolean =>
  Object.entries(lockedValues).some(([name, value]) => {
    const formValue = formValues[name as keyof typeof formValues];
    return formValue !== undefined && normalize(formValue) !== normalize(value);
  });

/** The parameters as the form reads them. */
export const parseChoices = (params: RouteParams["UpdateClassSchedule"]) => ({
  capacity: validateInteger(params?.capacity),
  duration: validateInteger(params?.duration),
  googlePlaceId: params?.googlePlaceId,
  hasLimitedCapacity: params?.hasLimitedCapacity ?? false,
  skillLevel: findSkillLevel(params?.skillLevel)?.id ?? "ALL_LEVELS",
  startTime: validateStartTime(params?.startTime),
});

export type Choices = ReturnType<typeof parseChoices>;

/** Whether a late class would be over with its new duration. A new start that has passed is refused by the server. */
export const wouldClassBeOver = (
  { duration, startTime }: Choices,
  stored: Pick<ScheduledClass, "startTime">,
): boolean =>
  startTime === stored.startTime && duration !== undefined && startTime + duration * 60 <= Date.now() / 1000;

/** What is open above the form. */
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
