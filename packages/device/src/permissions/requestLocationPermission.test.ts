/*
 * Tests that a location prompt which never answers is requested again once the app returns from
 * the background. The test drives the app's state by calling the registered listener itself.
 */
import { requestForegroundPermissionsAsync } from "expo-location";
import { AppState } from "react-native";
import { requestLocationPermission } from "./requestLocationPermission";

// On other platforms, the function doesn't watch for the foreground, so no second request would
// follow.
jest.mock("../platform", () => ({ platform: "ios" }));
jest.mock("expo-location", () => ({ requestForegroundPermissionsAsync: jest.fn() }));

test("asks for the location again if an iPhone was locked during the prompt", async () => {
  // A promise that never settles stands for the prompt that vanished.
  const request = jest.mocked(requestForegroundPermissionsAsync).mockReturnValue(new Promise(() => {}));
  const result = requestLocationPermission();
  const [, changeAppState] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
  // Simulate that the user opens the notification center. The app only becomes inactive, and the prompt stays
  // open.
  for (const state of ["inactive", "active", "inactive"] as const) changeAppState?.(state);
  expect(request).toHaveBeenCalledTimes(1);
  const response = { granted: true } as Awaited<typeof result>;
  request.mockResolvedValue(response);
  for (const state of ["background", "active"] as const) changeAppState?.(state);
  expect(await result).toBe(response);
});
