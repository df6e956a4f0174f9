/*
 * Checks that an invalid setting shows the error list instead of the app, and that the splash
 * screen doesn't cover it.
 */
import { settings } from "@quorvale/device";
import { renderWithStore } from "@quorvale/native-components/src/testing";
import { screen } from "@testing-library/react-native";
import * as splashScreen from "expo-splash-screen";
import { Text } from "react-native";
import { SettingsErrors } from ".";

// Replaces the module's functions with mocks, so that the call of `hide` can be checked below.
jest.mock("expo-splash-screen");

test("errors in the settings replace the splash screen and the app", async () => {
  // One invalid value is enough to keep the app from rendering.
  jest.replaceProperty(settings, "API_URL", "somewhere");
  await renderWithStore(
    <SettingsErrors>
      <Text>The app</Text>
    </SettingsErrors>,
  );
  expect(screen.getByText(/https URL, but is "somewhere"/)).toBeTruthy();
  expect(screen.queryByText("The app")).toBeNull();
  expect(splashScreen.hide).toHaveBeenCalled();
});
