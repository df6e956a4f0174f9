import { addOrReplaceRule, parseRepeatRule } from "./RepeatRules.utils";

const [monday, friday] = [
  { day: "MONDAY", time: "07:00" },
  { day: "FRIDAY", time: "18:30" },
] as const;

test("the rule in the editor is added at the end, or replaces the edited rule", () => {
  const defaultRule = parseRepeatRule(undefined);
  expect(defaultRule).toEqual({ day: "SUNDAY", time: "00:00" });
  expect(addOrReplaceRule([friday, monday], defaultRule)).toEqual([friday, monday, defaultRule]);
  expect(addOrReplaceRule([friday, monday], defaultRule, 0)).toEqual([defaultRule, monday]);
});
