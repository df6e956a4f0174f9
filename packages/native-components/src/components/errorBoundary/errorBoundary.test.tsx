/*
 * Tests the way back from a failed load: the boundary catches the error and shows the fallback,
 * and a press on its button loads and renders the screen.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderWithStore } from "../../testing";
import { loadable } from "../../utilities/components";
import { ErrorBoundary } from ".";

test("a screen whose code failed to load can be loaded again", async () => {
  // Silences React, which logs every error that a boundary catches.
  jest.spyOn(console, "error").mockImplementation(() => {});
  // Rejects the first call and resolves later ones, so that the first render fails and the retry
  // succeeds.
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error("offline"))
    .mockResolvedValue(() => <Text>Class</Text>);
  const Screen = loadable(load);
  await renderWithStore(
    <ErrorBoundary screenName="EventProfile">
      <Screen />
    </ErrorBoundary>,
  );
  expect(screen.getByText("Uh oh! Looks like something went wrong.")).toBeTruthy();
  await fireEvent.press(screen.getByText("Refresh screen"));
  expect(screen.getByText("Class")).toBeTruthy();
  // The second call shows that the retry requested the code again instead of reusing the rejected
  // promise.
  expect(load).toHaveBeenCalledTimes(2);
});
