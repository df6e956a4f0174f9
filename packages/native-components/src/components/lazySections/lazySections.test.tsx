import { act, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { type LazySection, LazySections, useReportSectionState } from ".";
import { type ContentState, getNextSlotStates, type SlotLayout, type SlotState } from "./LazySections.utils";

const answers: Record<string, (content: "empty" | "filled") => void> = {};

const Section = ({ name }: { name: string }) => {
  const [content, setContent] = useState<"empty" | "filled">();
  answers[name] = setContent;
  useReportSectionState(content);
  return <Text>{name}</Text>;
};

const createPart = (key: string): LazySection => ({
  element: <Section name={key} />,
  key,
  placeholder: <Text>{`${key} is loading`}</Text>,
});

const answer = (name: string, content: "empty" | "filled" = "filled") => act(() => answers[name]?.(content));
const getShown = () => screen.getAllByText(/./).map(({ props }) => props.children);

test("a part shows without the others, and only those that are near load", async () => {
  jest.useFakeTimers();
  const keys = Array.from({ length: 18 }, (_, index) => `part ${index}`);
  await render(<LazySections footer={<Text>The end</Text>} parts={keys.map(createPart)} />);
  const nearKeys = Object.keys(answers);
  expect(nearKeys.length).toBeGreaterThan(2);
  expect(nearKeys.length).toBeLessThan(keys.length);

  await answer("part 1");
  expect(getShown().slice(0, 3)).toEqual(["part 0 is loading", "part 1 is loading", "part 2 is loading"]);
  await act(() => jest.advanceTimersByTime(250));
  expect(getShown().slice(0, 3)).toEqual(["part 0 is loading", "part 1", "part 2 is loading"]);
});

test("the end follows what there is to show, once that is known", async () => {
  await render(
    <LazySections footer={<Text>The end</Text>} parts={["first", "second", "third"].map(createPart)} />,
  );
  await answer("first");
  await answer("third", "empty");
  expect(getShown().at(-1)).toBe("The end");
  await answer("second", "empty");
  expect(getShown().slice(0, 2)).toEqual(["first", "The end"]);
});

test("nothing shows below a part until it is known whether that one belongs there", async () => {
  const below = ["second", "third", "fourth", "fifth", "sixth"].map(createPart);
  const draw = (part: Partial<LazySection>) => (
    <LazySections
      footer={null}
      parts={[createPart("first"), { key: "unsure", placeholder: <Text>unsure</Text>, ...part }, ...below]}
    />
  );
  const { rerender } = await render(draw({}));
  await answer("first");
  await answer("second");
  await act(() => jest.advanceTimersByTime(250));
  expect(getShown().slice(0, 3)).toEqual(["first", "unsure", "second is loading"]);
  await answer("third", "empty");
  await rerender(draw({ element: null }));
  expect(getShown().slice(0, 3)).toEqual(["first", "second", "fourth is loading"]);
  // Asked again, the rest stays as it is.
  await rerender(draw({}));
  expect(getShown().slice(0, 3)).toEqual(["first", "second", "fourth is loading"]);
});

const row = (place: SlotState, content?: ContentState): SlotLayout => ({ content, height: 100, place });

test.each<
  [string, SlotLayout[], { bottom?: number; isSeen?: boolean; slack?: number; top?: number }, SlotState[]]
>([
  ["closes over placeholders", [row("reserved", "empty"), row("reserved")], {}, ["closed", "reserved"]],
  [
    "closes over what comes now",
    [row("reserved", "empty"), row("reserved", "fresh")],
    {},
    ["closed", "shown"],
  ],
  ["stays over what shows", [row("reserved", "empty"), row("shown", "filled")], {}, ["reserved", "shown"]],
  ["stays when it loses all", [row("shown", "empty"), row("shown", "filled")], {}, ["reserved", "shown"]],
  [
    "stays over the end",
    [row("reserved", "empty"), row("reserved")],
    { bottom: 300 },
    ["reserved", "reserved"],
  ],
  [
    "closes over the end of an empty screen",
    [row("shown", "filled"), row("reserved", "empty"), row("reserved", "empty")],
    { bottom: 350, slack: 50, top: 60 },
    ["shown", "closed", "closed"],
  ],
  [
    "closes over the end while nothing else shows, with more above",
    [row("shown", "filled"), row("shown", "filled"), row("reserved"), row("reserved", "empty")],
    { bottom: 410, top: 210 },
    ["shown", "shown", "reserved", "closed"],
  ],
  [
    "closes above the sight",
    [row("reserved", "empty"), row("shown", "filled"), row("shown", "filled")],
    { top: 100 },
    ["closed", "shown", "shown"],
  ],
  [
    "stays above the sight where the page would become too short",
    [row("reserved", "empty"), row("shown", "filled")],
    { top: 100 },
    ["reserved", "shown"],
  ],
  [
    "stays above the sight where others that close would make the page too short",
    [row("reserved", "empty"), row("shown", "filled"), row("reserved", "empty")],
    { bottom: 200, top: 100 },
    ["reserved", "shown", "closed"],
  ],
  [
    "closes below the sight",
    [row("shown", "filled"), row("reserved", "empty"), row("shown", "filled")],
    { bottom: 100 },
    ["shown", "closed", "shown"],
  ],
  [
    "closes while nobody looks",
    [row("reserved", "empty"), row("shown", "filled")],
    { isSeen: false },
    ["closed", "shown"],
  ],
  [
    "stays closed over what shows",
    [row("closed", "filled"), row("shown", "filled")],
    {},
    ["closed", "shown"],
  ],
  [
    "opens again over placeholders",
    [row("closed"), row("reserved"), row("reserved")],
    {},
    ["reserved", "reserved", "reserved"],
  ],
  [
    "waits a moment for those above",
    [row("reserved"), row("reserved", "fresh")],
    {},
    ["reserved", "reserved"],
  ],
])("a place %s", (_, rows, sight, places) => {
  expect(
    getNextSlotStates(rows, { bottom: 150, isAnchored: true, isSeen: true, slack: 0, top: 0, ...sight }),
  ).toEqual(places);
});
