/*
 * Tests that the environment picker appears only for the exact setting, and that choosing a
 * different server changes the base URL and clears the auth token.
 */
import { settings } from "@quorvale/device";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { reduxStore } from "../../reduxStore";
import { renderWithStore } from "../../testing";
import { EnvironmentPicker } from ".";

/**
 * The setting has to be assigned before rendering, because the picker reads it while it renders.
 * The sign-in provides a token whose removal the test can observe.
 */
const renderPicker = async (settingValue: string) => {
  settings.SHOW_ENVIRONMENT_PICKER = settingValue;
  const dispatch = jest.fn();
  const store = await renderWithStore(
    <EnvironmentPicker navigation={{ dispatch, getState: () => undefined }} />,
  );
  await act(() => store.dispatch(reduxStore.user.actions.setAuthToken({ token: "secret", userId: 6 })));
  return { dispatch, store };
};

test("choosing a different server signs the user out; the picker needs the setting `true`", async () => {
  jest.useFakeTimers();
  // The uppercase value must not count as `true`, because the comparison is case-sensitive.
  await renderPicker("TRUE");
  expect(screen.queryByText("Production")).toBeNull();

  const { dispatch, store } = await renderPicker("true");
  await fireEvent.press(screen.getByText("Back to Default"));
  expect(store.getState().user.authToken).toBe("secret");
  await fireEvent.press(screen.getByText("Production"));
  expect(store.getState()).toMatchObject({
    network: { baseUrl: settings.PRODUCTION_API_URL },
    user: { authToken: null },
  });
  // Each press resets the navigation, including the first one, which left the user signed in.
  expect(dispatch).toHaveBeenCalledTimes(2);
});
