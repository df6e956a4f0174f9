/*
 * Checks which positions the seekbar reports for a touch, given hand-picked coordinates.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { Seekbar } from ".";

test("measures a drag from the edge of the bar, even when the finger is over another view", async () => {
  const onTouch = jest.fn();
  const thumb = { label: "Distance", onStep: jest.fn(), stop: 0, text: "1 mile" };
  await renderWithStore(<Seekbar onTouch={onTouch} stops={10} thumbs={[thumb]} width={200} />);
  // The label belongs to the thumb. The events climb from there to the bar, which has the
  // handlers.
  const bar = screen.getByLabelText("Distance");
  await fireEvent(bar, "responderGrant", { nativeEvent: { locationX: 20, pageX: 50 } });
  // The start put the bar's left edge at 50 - 20 = 30. This move is therefore 130 - 30 = 100 from
  // it, which is position 5 with stops that are 200 / 10 = 20 wide. Its `locationX` of 3 plays no
  // part.
  await fireEvent(bar, "responderMove", { nativeEvent: { locationX: 3, pageX: 130 } });
  expect(onTouch.mock.calls).toEqual([
    [1, true],
    [5, false],
  ]);
});
