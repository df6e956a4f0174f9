/*
 * Checks when the sheet's children lose their state, using a child that remembers a press. The
 * steps depend on each other, because fake timers hold the slide still between rerenders.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { renderWithStore } from "../../testing";
import { Text } from "../text";
import { BottomSheet } from ".";

const Choice = () => {
  const [isChosen, setIsChosen] = useState(false);
  return <Text onPress={() => setIsChosen(true)}>{isChosen ? "Chosen" : "Choose"}</Text>;
};

const createSheet = (isVisible: boolean) => (
  <BottomSheet isVisible={isVisible} onHide={() => {}} title="Choice">
    <Choice />
  </BottomSheet>
);

test("keeps its content while it slides out, and resets it if it is reopened before the end", async () => {
  jest.useFakeTimers();
  await renderWithStore(createSheet(true));
  await fireEvent.press(screen.getByText("Choose"));
  await screen.rerender(createSheet(false));
  expect(screen.getByText("Chosen")).toBeTruthy();
  // No time has passed since closing, so the modal is still open here and only the new key can
  // reset the choice.
  await screen.rerender(createSheet(true));
  expect(screen.getByText("Choose")).toBeTruthy();
  await screen.rerender(createSheet(false));
  // 1000 ms is well beyond the 250 ms slide, so the modal has closed.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText("Choose")).toBeNull();
});
