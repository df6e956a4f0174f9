import { render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { PhoneFrame } from "./PhoneFrame";

/** Android shows a window when it is new and when one of its properties changes, whatever page is on top. */
const getProperties = () => {
  const window = screen.queryByText("Review class")?.parent;
  return window && JSON.stringify(window.props, (name, value) => (name === "children" ? undefined : value));
};

test("Android shows a window neither anew nor for the first time while its page is covered", async () => {
  const draw = (isPageOnTop: boolean) => (
    <PhoneFrame aria-label="Review class" isPageOnTop={isPageOnTop}>
      <Text>Review class</Text>
    </PhoneFrame>
  );
  await render(draw(false));
  expect(getProperties()).toBeUndefined();
  await screen.rerender(draw(true));
  const first = getProperties();
  expect(first).toContain("visible");
  await screen.rerender(draw(false));
  expect(getProperties()).toBe(first);
  await screen.rerender(draw(true));
  expect(getProperties()).not.toBe(first);
});
