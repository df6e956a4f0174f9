import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { ExpandableText } from ".";

const draw = (text: string) => <ExpandableText>{text}</ExpandableText>;

const layOut = (text: string, lines: number) =>
  fireEvent(screen.getByText(text), "textLayout", { nativeEvent: { lines: Array(lines) } });
const getLimit = (text: string) => screen.getByText(text).props.numberOfLines;

test("a text of more than three lines is folded, and unfolded on request", async () => {
  await renderWithStore(draw("Short"));
  await layOut("Short", 3);
  expect(screen.queryByRole("button")).toBeNull();
  // A font that comes later may give it one more line, which nobody could unfold.
  expect(getLimit("Short")).toBeUndefined();

  await screen.rerender(draw("Long"));
  expect(getLimit("Long")).toBeUndefined();
  await layOut("Long", 7);
  expect(getLimit("Long")).toBe(3);
  // The folded text is laid out as well.
  await layOut("Long", 3);
  await fireEvent.press(screen.getByText("Read More"));
  expect(getLimit("Long")).toBeUndefined();
  await fireEvent.press(screen.getByText("Read Less"));
  expect(getLimit("Long")).toBe(3);
});

test("another width has other lines", async () => {
  await renderWithStore(draw("Long"));
  await layOut("Long", 4);
  const container = screen.getByText("Long").parent;
  if (!container) throw new Error("The text stands alone");
  await fireEvent(container, "layout", { nativeEvent: { layout: { width: 500 } } });
  expect(getLimit("Long")).toBeUndefined();
  await layOut("Long", 3);
  expect(screen.queryByRole("button")).toBeNull();
});
