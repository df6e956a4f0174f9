/*
 * Renders the component in a real store to check that the device's theme gets there, also after a
 * reset.
 */
import { act } from "@testing-library/react-native";
import { useColorScheme } from "react-native";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { SystemTheme } from ".";

test("stores the theme of the device at the start and again after signing out", async () => {
  jest.mocked(useColorScheme).mockReturnValue("dark");
  const store = await renderWithStore(<SystemTheme />);
  expect(store.getState().user.systemTheme).toBe("DARK");
  // The device stays dark, so "DARK" can only be back if the effect ran again.
  await act(() => store.dispatch(reduxStore.logout.actions.logout()));
  expect(store.getState().user.systemTheme).toBe("DARK");
});
