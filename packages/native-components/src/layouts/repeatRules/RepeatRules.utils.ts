import dayjs from "dayjs";
import type { RepeatRule, RouteParams } from "../../routes";
import { WEEKDAYS } from "../classForm";

/**
 * Returns the rule that the form shows. `startTime` comes from the time picker, in Unix seconds, and
 * overrides `time`.
 */
export const parseRepeatRule = (params: RouteParams["CreateClassScheduleRecurringNew"]): RepeatRule => ({
  day: WEEKDAYS.find((day) => day === params?.day) ?? "SUNDAY",
  time: params?.startTime == null ? (params?.time ?? "00:00") : dayjs.unix(params.startTime).format("HH:mm"),
});

/**
 * Returns a copy of the rules in which `rule` replaces the one at `index`. If there is none, `rule` is added
 * at the end.
 */
export const addOrReplaceRule = (
  rules: readonly RepeatRule[],
  rule: RepeatRule,
  index?: number | null,
): readonly RepeatRule[] =>
  index != null && index in rules
    ? rules.map((currentRule, currentIndex) => (currentIndex === index ? rule : currentRule))
    : [...rules, rule];
