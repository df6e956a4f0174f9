import { act, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "react-native";
import { type LazySection, LazySections, useReportSectionState } from ".";
import { type ContentState, getNextSlotStates, type SlotLayout, type SlotState } from "./LazySections.utils";

const contentSetters: Record<string, (content: "empty" | "filled") => void> = {};

const Section = ({ name }: { name: string }) => {
  const [content, setContent] = useState<"empty" | "filled">();
  contentSetters[name] = setContent;
  useReportSectionState(content);
  return <Text>{name}</Text>;
};

const createSection = (key: string): LazySection => ({
  element: <Section name={key} />,
  key,
  placeholder: <Text>{`${key} is loading`}</Text>,
});

const reportContent = (name: string, content: "empty" | "filled" = "filled") =>
  act(() => contentSetters[name]?.(content));
const getShownTexts = () => screen.getAllByText(/./).map(({ props }) => props.children);

test("a part shows without the others, and only those that are near load", async () => {
  jest.useFakeTimers();
  const keys = Array.from({ length: 18 }, (_, index) => `part ${index}`);
  await render(<LazySections footer={<Text>The end</Text>} sections={keys.map(createSection)} />);
  const renderedKeys = Object.keys(contentSetters);
  expect(renderedKeys.length).toBeGreaterThan(2);
  expect(renderedKeys.length).toBeLessThan(keys.length);

  await reportContent("part 1");
  expect(getShownTexts().slice(0, 3)).toEqual([
    "part 0 is loading",
    "part 1 is loading",
    "part 2 is loading",
  ]);
  await act(() => jest.advanceTimersByTime(250));
  expect(getShownTexts().slice(0, 3)).toEqual(["part 0 is loading", "part 1", "part 2 is loading"]);
});

test("the end follows what there is to show, once that is known", async () => {
  await render(
    <LazySections footer={<Text>The end</Text>} sections={["first", "second", "third"].map(createSection)} />,
  );
  await reportContent("first");
  await reportContent("third", "empty");
  expect(getShownTexts().at(-1)).toBe("The end");
  await reportContent("second", "empty");
  expect(getShownTexts().slice(0, 2)).toEqual(["first", "The end"]);
});

test("nothing shows below a part until it is known whether that one belongs there", async () => {
  const sectionsBelow = ["second", "third", "fourth", "fifth", "sixth"].map(createSection);
  const createPage = (section: Partial<LazySection>) => (
    <LazySections
      footer={null}
      sections={[
        createSection("first"),
        { key: "unsure", placeholder: <Text>unsure</Text>, ...section },
        ...sectionsBelow,
      ]}
    />
  );
  const { rerender } = await render(createPage({}));
  await reportContent("first");
  await reportContent("second");
  await act(() => jest.advanceTimersByTime(250));
  expect(getShownTexts().slice(0, 3)).toEqual(["first", "unsure", "second is loading"]);
  await reportContent("third", "empty");
  await rerender(createPage({ element: null }));
  expect(getShownTexts().slice(0, 3)).toEqual(["first", "second", "fourth is loading"]);
  // If the section becomes undecided again, the others stay as they are.
  await rerender(createPage({}));
  expect(getShownTexts().slice(0, 3)).toEqual(["first", "second", "fourth is loading"]);
});

const createSlot = (state: SlotState, content?: ContentState): SlotLayout => ({
  content,
  height: 100,
  state,
});

test.each<
  [
    string,
    SlotLayout[],
    { bottom?: number; isVisible?: boolean; scrollMargin?: number; top?: number },
    SlotState[],
  ]
>([
  [
    "closes over placeholders",
    [createSlot("reserved", "empty"), createSlot("reserved")],
    {},
    ["closed", "reserved"],
  ],
  [
    "closes over what comes now",
    [createSlot("reserved", "empty"), createSlot("reserved", "fresh")],
    {},
    ["closed", "shown"],
  ],
  [
    "stays over what shows",
    [createSlot("reserved", "empty"), createSlot("shown", "filled")],
    {},
    ["reserved", "shown"],
  ],
  [
    "stays when it loses all",
    [createSlot("shown", "empty"), createSlot("shown", "filled")],
    {},
    ["reserved", "shown"],
  ],
  [
    "stays over the end",
    [createSlot("reserved", "empty"), createSlot("reserved")],
    { bottom: 300 },
    ["reserved", "reserved"],
  ],
  [
    "closes over the end of an empty screen",
    [createSlot("shown", "filled"), createSlot("reserved", "empty"), createSlot("reserved", "empty")],
    { bottom: 350, scrollMargin: 50, top: 60 },
    ["shown", "closed", "closed"],
  ],
  [
    "closes over the end while nothing else shows, with more above",
    [
      createSlot("shown", "filled"),
      createSlot("shown", "filled"),
      createSlot("reserved"),
      createSlot("reserved", "empty"),
    ],
    { bottom: 410, top: 210 },
    ["shown", "shown", "reserved", "closed"],
  ],
  [
    "closes above the sight",
    [createSlot("reserved", "empty"), createSlot("shown", "filled"), createSlot("shown", "filled")],
    { top: 100 },
    ["closed", "shown", "shown"],
  ],
  [
    "stays above the sight where the page would become too short",
    [createSlot("reserved", "empty"), createSlot("shown", "filled")],
    { top: 100 },
    ["reserved", "shown"],
  ],
  [
    "stays above the sight where others that close would make the page too short",
    [createSlot("reserved", "empty"), createSlot("shown", "filled"), createSlot("reserved", "empty")],
    { bottom: 200, top: 100 },
    ["reserved", "shown", "closed"],
  ],
  [
    "closes below the sight",
    [createSlot("shown", "filled"), createSlot("reserved", "empty"), createSlot("shown", "filled")],
    { bottom: 100 },
    ["shown", "closed", "shown"],
  ],
  [
    "closes while nobody looks",
    [createSlot("reserved", "empty"), createSlot("shown", "filled")],
    { isVisible: false },
    ["closed", "shown"],
  ],
  [
    "stays closed over what shows",
    [createSlot("closed", "filled"), createSlot("shown", "filled")],
    {},
    ["closed", "shown"],
  ],
  [
    "opens again over placeholders",
    [createSlot("closed"), createSlot("reserved"), createSlot("reserved")],
    {},
    ["reserved", "reserved", "reserved"],
  ],
  [
    "waits a moment for those above",
    [createSlot("reserved"), createSlot("reserved", "fresh")],
    {},
    ["reserved", "reserved"],
  ],
])("a place %s", (_, slots, viewport, states) => {
  expect(
    getNextSlotStates(slots, {
      bottom: 150,
      isAnchored: true,
      isVisible: true,
      scrollMargin: 0,
      top: 0,
      ...viewport,
    }),
  ).toEqual(states);
});
