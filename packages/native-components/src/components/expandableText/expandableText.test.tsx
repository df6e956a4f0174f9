import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { ExpandableText } from ".";

const createText = (text: string) => <ExpandableText>{text}</ExpandableText>;

const fireTextLayout = (text: string, lines: number) =>
  fireEvent(screen.getByText(text), "textLayout", { nativeEvent: { lines: Array(lines) } });
const getNumberOfLines = (text: string) => screen.getByText(text).props.numberOfLines;

test("a text of more than three lines is collapsed and can be expanded", async () => {
  await renderWithStore(createText("Short"));
  await fireTextLayout("Short", 3);
  expect(screen.queryByRole("button")).toBeNull();
  // A short text must not have a line limit. If a font loads late, the text may need a fourth line, which
  // would stay hidden.
  expect(getNumberOfLines("Short")).toBeUndefined();

  await screen.rerender(createText("Long"));
  expect(getNumberOfLines("Long")).toBeUndefined();
  await fireTextLayout("Long", 7);
  expect(getNumberOfLines("Long")).toBe(3);
  // The collapsed text also triggers a layout event. That event must not change the number of lines.
  await fireTextLayout("Long", 3);
  await fireEvent.press(screen.getByText("Read More"));
  expect(getNumberOfLines("Long")).toBeUndefined();
  await fireEvent.press(screen.getByText("Read Less"));
  expect(getNumberOfLines("Long")).toBe(3);
});

test("counts the lines again when the width changes", async () => {
  await renderWithStore(createText("Long"));
  await fireTextLayout("Long", 4);
  const container = screen.getByText("Long").parent;
  if (!container) throw new Error("The text has no parent element");
  await fireEvent(container, "layout", { nativeEvent: { layout: { width: 500 } } });
  expect(getNumberOfLines("Long")).toBeUndefined();
  await fireTextLayout("Long", 3);
  expect(screen.queryByRole("button")).toBeNull();
});
