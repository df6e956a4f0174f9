import { settings } from "@quorvale/device";
import { renderWithStore } from "@quorvale/native-components/src/testing";
import { screen } from "@testing-library/react-native";
import * as splashScreen from "expo-splash-screen";
import { Text } from "react-native";
import { SettingsErrors } from ".";

jest.mock("expo-splash-screen");

test("what is wrong with the settings shows in place of the app, and of the splash screen", async () => {
  jest.replaceProperty(settings, "API_URL", "somewhere");
  await renderWithStore(
    <SettingsErrors>
      <Text>The app</Text>
    </SettingsErrors>,
  );
  expect(screen.getByText(/"somewhere" is none/)).toBeTruthy();
  expect(screen.queryByText("The app")).toBeNull();
  expect(splashScreen.hide).toHaveBeenCalled();
});
