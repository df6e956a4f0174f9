import { formatCustomAmount, getCustomChoice, getInitialChoice } from "./amountStep/AmountStep.utils";
import { getClassElapsedSeconds } from "./InstructorTip.utils";

test.each([
  ["7", 7, "7", "7.00"],
  ["1.2.3", 12.3, "1.2.3", "12.30"],
  ["3.50.", 3.5, "3.50.", "3.50"],
  ["$ 5", 5, "5", "5.00"],
  ["12,50", 12.5, "12,50", "12.50"],
  ["12,5", 12.5, "12,5", "12.50"],
  ["12,", 12, "12,", "12.00"],
  ["1,250", 1250, "1,250", "1250.00"],
  ["1.250,50", 1250.5, "1.250,50", "1250.50"],
  ["2.995", 3, "2.995", "3.00"],
  ["2.99", 2.99, "2.99", "2.99"],
  ["five.", 0, ".", "0.00"],
])("parses the typed amount %s as %d dollars", (typed, amount, text, completeText) => {
  const choice = getCustomChoice(typed);
  expect(choice).toEqual({ amount, custom: text, isCustom: true });
  expect(formatCustomAmount(choice)).toEqual({ ...choice, custom: completeText });
});

test("a standard amount stays selected when the field for the custom amount loses the focus", () => {
  const choice = { ...getCustomChoice("7"), amount: 5, isCustom: false };
  expect(formatCustomAmount(choice)).toEqual({ amount: 5, custom: "7.00", isCustom: false });
});

test.each([
  [null, "", false],
  [5, "", false],
  [12.5, "12.5", true],
])("restores the amount %p when the member returns to the step", (amount, custom, isCustom) => {
  expect(getInitialChoice(amount)).toEqual({ amount, custom, isCustom });
});

test.each([
  ["without a class", {}, null],
  ["in a live stream", { classElapsedSeconds: 7, liveStreamStartTime: 1000 }, 90],
  ["in a recording", { classElapsedSeconds: 7.9, isPlayingVODStream: true, liveStreamStartTime: 1000 }, 7],
  ["after a class", { classElapsedSeconds: 0, isPlayingVODStream: true }, 0],
])("calculates the seconds into the class for a tip %s", (_, time, second) => {
  expect(getClassElapsedSeconds({ decisionTime: 1090.6, ...time })).toBe(second);
});
