import dayjs from "dayjs";
import type { RepeatRule, RouteParams } from "../../routes";
import { WEEKDAYS } from "../classForm";

/**
 * Returns the rule that the editor shows. The time picker stores its choice as a timestamp in `startTime`, which then replaces
 * `time`.
 */
export const parseRepeatRule = (params: RouteParams["CreateClassScheduleRecurringNew"]): RepeatRule => ({
  day: WEEKDAYS.find((day) => day === params?.day) ?? "SUNDAY",
  time: params?.startTime == null ? (params?.time ?? "00:00") : dayjs.unix(params.startTime).format("HH:mm"),
});

/** Replaces the rule at the given index. Without a valid index, adds the rule at the end. */
export const addOrReplaceRule = (
  rules: readonly RepeatRule[],
  rule: RepeatRule,
  index?: number | null,
): readonly RepeatRule[] =>
  index != null && index in rules
    ? rules.map((currentRule, currentIndex) => (currentIndex === index ? rule : currentRule))
    : [...rules, rule];
