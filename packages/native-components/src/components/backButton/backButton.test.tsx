/*
 * Tests the back button on two levels. The first two tests call the helpers with a mock navigation
 * and check the dispatched actions. The last two render the button in real navigators, where it
 * has to find `navigation` by itself.
 */
import {
  CommonActions,
  NavigationContainer,
  NavigationIndependentTree,
  StackActions,
} from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, screen } from "@testing-library/react-native";
import { renderWithStore } from "../../testing";
import { navigationRef } from "../../utilities/navigation";
import { BackButton } from ".";
import { canGoBack, generateOnPress } from "./BackButton.utils";

const createNavigation = (...names: string[]) => ({
  dispatch: jest.fn(),
  // Each name becomes a route on the stack, while the names that the navigator knows stay
  // `Explore` and `Events`. A single name therefore means that there is no previous screen.
  getState: () => ({ routeNames: ["Explore", "Events"], routes: names.map((name) => ({ name })) }),
});

test("is shown only if there is a screen to go back to, and goes there", () => {
  const navigation = createNavigation("Events");
  const backupParams = {};
  expect(canGoBack({ navigation: null })).toBe(false);
  expect(canGoBack({ navigation })).toBe(false);
  // `Settings` isn't among the known route names, so it can't serve as a backup.
  expect(canGoBack({ backupRouteName: "Settings", navigation })).toBe(false);
  expect(canGoBack({ backupRouteName: "Explore", navigation })).toBe(true);
  expect(canGoBack({ navigation: createNavigation("Explore", "Events") })).toBe(true);

  // With a single route there is nothing to pop, so the stack is reset to the backup route, which
  // also has to receive `backupParams`.
  generateOnPress({ backupParams, backupRouteName: "Explore", navigation })();
  const routes = [{ name: "Explore", params: backupParams }];
  expect(navigation.dispatch.mock.calls).toEqual([[CommonActions.reset({ index: 0, routes })]]);

  const deeper = createNavigation("Explore", "Events");
  generateOnPress({ navigation: deeper })();
  expect(deeper.dispatch.mock.calls).toEqual([[StackActions.pop(1)]]);
});

test("calls the caller's handler instead of going back", () => {
  const navigation = createNavigation("Explore", "Events");
  const onPress = jest.fn();
  expect(canGoBack({ navigation: createNavigation("Events"), onPress })).toBe(true);
  generateOnPress({ navigation, onPress })();
  // `[[]]` stands for one call without arguments, so no press event is handed to the caller's
  // handler.
  expect(onPress.mock.calls).toEqual([[]]);
  expect(navigation.dispatch).not.toHaveBeenCalled();
});

test("is shown on the app's initial screen, which renders before the navigator is ready", async () => {
  jest.useFakeTimers();
  const Stack = createStackNavigator();
  // This container isn't attached to `navigationRef`, so the button has to get `navigation` from
  // the context. `Events` is declared first and is therefore the initial and only route, which
  // makes `Explore` the backup.
  await renderWithStore(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ animation: "none", headerShown: false }}>
        <Stack.Screen name="Events">{() => <BackButton backupRouteName="Explore" />}</Stack.Screen>
        <Stack.Screen name="Explore">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByRole("button", { name: "Back" })).toBeTruthy();
});

test("ignores the screens behind a modal that has steps of its own", async () => {
  jest.useFakeTimers();
  const Stack = createStackNavigator();
  const screenOptions = { animation: "none", headerShown: false } as const;
  // The independent tree has a container of its own, whose stack holds one route. The button in it
  // has no backup route either.
  const steps = (
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator screenOptions={screenOptions}>
          <Stack.Screen name="First step">{() => <BackButton />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  );
  await renderWithStore(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={screenOptions}>
        <Stack.Screen name="Explore">{() => null}</Stack.Screen>
        <Stack.Screen name="Events">{() => steps}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigationRef.dispatch(StackActions.push("Events")));
  // The app's own stack now has two routes. A button that used this stack would be shown, so its
  // absence proves that it reads the inner one.
  expect(navigationRef.getRootState()?.routes).toHaveLength(2);
  expect(screen.queryByRole("button", { name: "Back" })).toBeNull();
});
