import { fireEvent, screen } from "@testing-library/react-native";
import type { GestureResponderEvent } from "react-native";
import { renderWithStore } from "../../testing";
import { Text } from "../text";
import { Touchable } from ".";
import { isAccidentalDoubleTap as isSecondClick } from "./isAccidentalDoubleTap.web";

jest.unmock("./isAccidentalDoubleTap");

/** Each test starts long after the previous one, so that their taps don't count as repeated. */
let start = 0;
beforeEach(() => {
  start += 10_000;
});

test.each([
  ["soon, near the last one", "Follow", { after: 399, x: 124 }, false],
  ["soon, on what has come to the same place", "Following", { after: 399, x: 100 }, false],
  ["soon, on a link that has come there", "Terms", { after: 399, x: 100 }, false],
  ["soon, elsewhere", "Follow", { after: 100, x: 125 }, true],
  ["later", "Follow", { after: 400, x: 100 }, true],
  ["soon, by a key or a screen reader", "Follow", { after: 100, x: undefined }, true],
  ["soon, on a control that counts each press", "Forward", { after: 100, x: 100 }, true],
])("on a phone, a press that comes %s", async (_, name, { after, x }, isCounted) => {
  const onPress = jest.fn();
  await renderWithStore(
    <>
      {["Follow", "Following", "Forward"].map((label) => (
        <Touchable
          aria-label={label}
          allowsRapidPresses={label === "Forward"}
          key={label}
          onPress={() => onPress(label)}
        />
      ))}
      <Text onPress={() => onPress("Terms")}>Terms</Text>
    </>,
  );
  const getControl = (label: string) =>
    label === "Terms" ? screen.getByText(label) : screen.getByLabelText(label);
  const position = { pageX: 100, pageY: 300 };
  await fireEvent.press(getControl("Follow"), { nativeEvent: { ...position, timestamp: start } });
  await fireEvent.press(getControl(name), {
    nativeEvent: { ...position, pageX: x, timestamp: start + after },
  });
  expect(onPress.mock.calls).toEqual(isCounted ? [["Follow"], [name]] : [["Follow"]]);
});

test("of five quick taps at the same place every other one counts", async () => {
  const onPress = jest.fn();
  await renderWithStore(<Touchable aria-label="Previous month" onPress={onPress} />);
  for (const after of [0, 300, 600, 900, 1200]) {
    await fireEvent.press(screen.getByLabelText("Previous month"), {
      nativeEvent: { pageX: 100, pageY: 300, timestamp: start + after },
    });
  }
  expect(onPress).toHaveBeenCalledTimes(3);
});

test.each([
  ["the second click of a mouse", "mouse", { detail: 2 }, false],
  ["the third click of a mouse", "mouse", { detail: 3 }, true],
  ["the next click of a mouse", "mouse", { detail: 1 }, true],
  ["an iPhone's touch at the same place", "touch", { detail: 1 }, false],
  ["an older iPhone's touch at the same place", undefined, { detail: 1 }, false],
  ["a touch elsewhere", "touch", { detail: 1, pageX: 200 }, true],
  ["a key or a screen reader", "", { detail: 0 }, true],
])("in a browser, soon after a press: %s", (_, pointerType, { detail, ...position }, isCounted) => {
  const getClick = (timeStamp: number, clicks: number, changes: object) =>
    ({
      detail: clicks,
      nativeEvent: { pageX: 100, pageY: 300, pointerType, timeStamp, ...changes },
    }) as unknown as GestureResponderEvent;
  expect(isSecondClick(getClick(start, 1, {}))).toBe(false);
  expect(isSecondClick(getClick(start + 100, detail, position))).toBe(!isCounted);
});
