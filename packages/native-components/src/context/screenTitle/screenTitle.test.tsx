import { phone } from "@quorvale/device/src/simulator/phone";
import { createNavigationContainerRef, NavigationContainer, StackActions } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act } from "@testing-library/react-native";
import { Text } from "../../components/text";
import { renderWithStore } from "../../testing";
import { ScreenTitleProvider } from ".";

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef();

const getScreen = (title: string, tab?: string) => () => (
  <ScreenTitleProvider title={tab}>
    <Text role="heading">{title}</Text>
    <Text role="heading">And below</Text>
  </ScreenTitleProvider>
);

const screens = { Explore: getScreen("Trending", "Explore"), Settings: getScreen("Theme") };

test("each change of screens tells the title of the one that is there now", async () => {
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
  const said = phone.calls.filter(({ service }) => service === "announcements").map(({ input }) => input);
  expect(said).toEqual(["Explore", "Theme", "Explore"]);
});
