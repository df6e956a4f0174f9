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

test("sections appear independently of each other, and only nearby ones load", async () => {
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

test("the footer follows the last section with content once all sections have loaded", async () => {
  await render(
    <LazySections footer={<Text>The end</Text>} sections={["first", "second", "third"].map(createSection)} />,
  );
  await reportContent("first");
  await reportContent("third", "empty");
  expect(getShownTexts().at(-1)).toBe("The end");
  await reportContent("second", "empty");
  expect(getShownTexts().slice(0, 2)).toEqual(["first", "The end"]);
});

test("sections stay hidden below one that may not belong on the page", async () => {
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
  // Now it is unknown again whether the "unsure" section belongs on the page. The visible sections still
  // don't move.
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
    "closes above placeholders",
    [createSlot("reserved", "empty"), createSlot("reserved")],
    {},
    ["closed", "reserved"],
  ],
  [
    "closes above content that is only just appearing",
    [createSlot("reserved", "empty"), createSlot("reserved", "fresh")],
    {},
    ["closed", "shown"],
  ],
  [
    "stays open above visible content",
    [createSlot("reserved", "empty"), createSlot("shown", "filled")],
    {},
    ["reserved", "shown"],
  ],
  [
    "stays open above visible content when its own content disappears",
    [createSlot("shown", "empty"), createSlot("shown", "filled")],
    {},
    ["reserved", "shown"],
  ],
  [
    "stays open above a visible footer",
    [createSlot("reserved", "empty"), createSlot("reserved")],
    { bottom: 300 },
    ["reserved", "reserved"],
  ],
  [
    "closes above the footer if only the edge of other content is visible",
    [createSlot("shown", "filled"), createSlot("reserved", "empty"), createSlot("reserved", "empty")],
    { bottom: 350, scrollMargin: 50, top: 60 },
    ["shown", "closed", "closed"],
  ],
  [
    "closes above the footer if only placeholders are visible below the first screen",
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
    "closes above the viewport",
    [createSlot("reserved", "empty"), createSlot("shown", "filled"), createSlot("shown", "filled")],
    { top: 100 },
    ["closed", "shown", "shown"],
  ],
  [
    "stays open above the viewport if the page would become too short",
    [createSlot("reserved", "empty"), createSlot("shown", "filled")],
    { top: 100 },
    ["reserved", "shown"],
  ],
  [
    "stays open above the viewport if other closing slots would make the page too short",
    [createSlot("reserved", "empty"), createSlot("shown", "filled"), createSlot("reserved", "empty")],
    { bottom: 200, top: 100 },
    ["reserved", "shown", "closed"],
  ],
  [
    "closes below the viewport",
    [createSlot("shown", "filled"), createSlot("reserved", "empty"), createSlot("shown", "filled")],
    { bottom: 100 },
    ["shown", "closed", "shown"],
  ],
  [
    "closes while something else covers the list",
    [createSlot("reserved", "empty"), createSlot("shown", "filled")],
    { isVisible: false },
    ["closed", "shown"],
  ],
  [
    "stays closed above visible content",
    [createSlot("closed", "filled"), createSlot("shown", "filled")],
    {},
    ["closed", "shown"],
  ],
  [
    "reopens above placeholders",
    [createSlot("closed"), createSlot("reserved"), createSlot("reserved")],
    {},
    ["reserved", "reserved", "reserved"],
  ],
  [
    "waits for the sections above when its content has just arrived",
    [createSlot("reserved"), createSlot("reserved", "fresh")],
    {},
    ["reserved", "reserved"],
  ],
])("a slot %s", (_, slots, viewport, states) => {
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
