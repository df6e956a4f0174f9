import { addOrReplaceRule, parseRepeatRule } from "./RepeatRules.utils";

const [monday, friday] = [
  { day: "MONDAY", time: "07:00" },
  { day: "FRIDAY", time: "18:30" },
] as const;

test("what the editor shows is what it adds, at the end or in the place of the former rule", () => {
  const defaultRule = parseRepeatRule(undefined);
  expect(defaultRule).toEqual({ day: "SUNDAY", time: "00:00" });
  expect(addOrReplaceRule([friday, monday], defaultRule)).toEqual([friday, monday, defaultRule]);
  expect(addOrReplaceRule([friday, monday], defaultRule, 0)).toEqual([defaultRule, monday]);
});
