import dayjs from "dayjs";
import type { RepeatRule, RouteParams } from "../../routes";
import { WEEKDAYS } from "../classForm";

/** The rule that the editor shows. The window for its time works on a moment, which counts once there is one. */
export const parseRepeatRule = (params: RouteParams["CreateClassScheduleRecurringNew"]): RepeatRule => ({
  day: WEEKDAYS.find((day) => day === params?.day) ?? "SUNDAY",
  time: params?.startTime == null ? (params?.time ?? "00:00") : dayjs.unix(params.startTime).format("HH:mm"),
});

/** The list with the rule in the place of a former one, or at its end. */
export const addOrReplaceRule = (
  rules: readonly RepeatRule[],
  rule: RepeatRule,
  index?: number | null,
): readonly RepeatRule[] =>
  index != null && index in rules
    ? rules.map((currentRule, currentIndex) => (currentIndex === index ? rule : currentRule))
    : [...rules, rule];
