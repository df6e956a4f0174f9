import { fireEvent, screen } from "@testing-library/react-native";
import type { GestureResponderEvent } from "react-native";
import { renderWithStore } from "../../testing";
import { Text } from "../text";
import { Touchable } from ".";
import { isAccidentalDoubleTap as isAccidentalDoubleClick } from "./isAccidentalDoubleTap.web";

jest.unmock("./isAccidentalDoubleTap");

/** Each test starts long after the previous one, so that their taps don't count as repeated. */
let start = 0;
beforeEach(() => {
  start += 10_000;
});

test.each([
  ["a quick second tap near the first one is ignored", "Follow", { after: 399, x: 124 }, false],
  [
    "a quick second tap on another control at the same place is ignored",
    "Following",
    { after: 399, x: 100 },
    false,
  ],
  ["a quick second tap on a link at the same place is ignored", "Terms", { after: 399, x: 100 }, false],
  ["a quick tap elsewhere counts", "Follow", { after: 100, x: 125 }, true],
  ["a later tap counts", "Follow", { after: 400, x: 100 }, true],
  ["a quick press by a keyboard or a screen reader counts", "Follow", { after: 100, x: undefined }, true],
  [
    "a quick second tap counts on a control that allows rapid presses",
    "Forward",
    { after: 100, x: 100 },
    true,
  ],
])("on a phone, %s", async (_, name, { after, x }, isCounted) => {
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

test("counts every other one of five quick taps at the same place", async () => {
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
  ["the second click of a mouse is ignored", "mouse", { detail: 2 }, false],
  ["the third click of a mouse counts", "mouse", { detail: 3 }, true],
  ["a separate click of a mouse counts", "mouse", { detail: 1 }, true],
  ["a second touch at the same place on an iPhone is ignored", "touch", { detail: 1 }, false],
  ["a second touch at the same place on an older iPhone is ignored", undefined, { detail: 1 }, false],
  ["a touch elsewhere counts", "touch", { detail: 1, pageX: 200 }, true],
  ["a press by a keyboard or a screen reader counts", "", { detail: 0 }, true],
])("in a browser, soon after the first press, %s", (_, pointerType, { detail, ...position }, isCounted) => {
  const getClick = (timeStamp: number, clicks: number, changes: object) =>
    ({
      detail: clicks,
      nativeEvent: { pageX: 100, pageY: 300, pointerType, timeStamp, ...changes },
    }) as unknown as GestureResponderEvent;
  expect(isAccidentalDoubleClick(getClick(start, 1, {}))).toBe(false);
  expect(isAccidentalDoubleClick(getClick(start + 100, detail, position))).toBe(!isCounted);
});
