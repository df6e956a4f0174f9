import dayjs from "dayjs";
import type { RepeatRule, RouteParams } from "../../routes";
import { WEEKDAYS } from "../classForm";

/**
 * Returns the rule that the editor shows. When the instructor picks another time, the time picker stores it as a timestamp in
 * `startTime`, which then replaces `time`.
 */
export const parseRepeatRule = (params: RouteParams["CreateClassScheduleRecurringNew"]): RepeatRule => ({
  day: WEEKDAYS.find((day) => day === params?.day) ?? "SUNDAY",
  time: params?.startTime == null ? (params?.time ?? "00:00") : dayjs.unix(params.startTime).format("HH:mm"),
});

/**
 * Returns the rules with `rule` at the given index, in place of the old one. If there is no rule at that index, adds `rule` at
 * the end.
 */
export const addOrReplaceRule = (
  rules: readonly RepeatRule[],
  rule: RepeatRule,
  index?: number | null,
): readonly RepeatRule[] =>
  index != null && index in rules
    ? rules.map((currentRule, currentIndex) => (currentIndex === index ? rule : currentRule))
    : [...rules, rule];
