import { phone } from "@quorvale/device/src/simulator/phone";
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, screen } from "@testing-library/react-native";
import { ModalStep } from "../../components/modalBase";
import { Text } from "../../components/text";
import { renderWithStore } from "../../testing";
import { ScreenTitleAnnouncer } from ".";

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();

const createScreen = (title: string, tab?: string) => () => (
  <ScreenTitleAnnouncer title={tab}>
    <Text role="heading">{title}</Text>
    <Text role="heading">And below</Text>
  </ScreenTitleAnnouncer>
);

beforeEach(phone.reset);

const getAnnouncements = () =>
  phone.calls.filter(({ service }) => service === "announcements").map(({ input }) => input);

const screens = { Explore: createScreen("Trending", "Explore"), Settings: createScreen("Theme") };

test("announces the title of the current screen after each navigation", async () => {
  jest.useFakeTimers();
  await renderWithStore(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ animation: "none", headerShown: false }}>
        {Object.entries(screens).map(([name, component]) => (
          <Stack.Screen component={component} key={name} name={name} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.dispatch(StackActions.push("Settings")));
  await act(() => navigation.dispatch(StackActions.pop()));
  expect(getAnnouncements()).toEqual(["Explore", "Theme", "Explore"]);
});

test("announces the title of each step of a modal, also when the user goes back", async () => {
  const createSteps = (isFirst: boolean) => (
    <>
      <ModalStep isShown={isFirst}>
        <Text role="heading">Activity Details</Text>
      </ModalStep>
      {!isFirst && (
        <ModalStep>
          <Text role="heading">Visibility</Text>
        </ModalStep>
      )}
    </>
  );
  await renderWithStore(createSteps(true));
  await screen.rerender(createSteps(false));
  await screen.rerender(createSteps(true));
  expect(getAnnouncements()).toEqual(["Activity Details", "Visibility", "Activity Details"]);
});
