/*
 * Renders three pages with `shouldAllowWideScreen` and checks which texts they show. Each case
 * gets its own Apollo client, Redux store and navigator, so no cached data or state passes from
 * one to the next. No request is ever answered, so the expected texts can't depend on a server.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, render, screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { Provider } from "react-redux";
import { NEVER } from "rxjs";
import { InstructorTip } from "../components/instructorTip";
import { reduxStore } from "../reduxStore";
import type { ScreenProps } from "../routes";
import { EventProfileDataLayer } from "./eventProfile/EventProfileDataLayer";
import { Explore } from "./explore";

// Lets the test skip 500 ms of timers below instead of waiting for them.
jest.useFakeTimers();

/** The props that the navigator passes to each screen. */
type Props = ScreenProps<never>;

// Each row holds the page's name, a function that renders it, the texts that must appear, and one
// text that must not.
test.each<[string, (props: Props) => ReactElement, string[], string]>([
  [
    "Explore",
    (props) => <Explore {...props} shouldAllowWideScreen />,
    ["POPULAR INSTRUCTORS", "Find More Classes"],
    "Saved",
  ],
  [
    "the class page",
    () => (
      <EventProfileDataLayer
        classInstance={
          { format: "LIVE_STREAM", id: 1, instructor2: { id: 4 }, name: "Morning Flow" } as never
        }
        hasAccessToStream
        isPlayingVODStream={false}
        isUpToDate
        shouldAllowWideScreen
      />
    ),
    ["POPULAR INSTRUCTORS", "Morning Flow"],
    "Stream Chat",
  ],
  [
    "the tip page",
    (props) => <InstructorTip {...props} shouldAllowWideScreen shouldHideHeader urlSlug="ines" />,
    ["Send Tip", "Next"],
    "< Back",
  ],
])("%s has a wide layout in a wide window", async (_, renderPage, texts, missingText) => {
  // `NEVER` neither emits nor completes, so every query stays in its loading state.
  const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(() => NEVER) });
  const { explore, network, user } = reduxStore;
  const store = configureStore({
    reducer: { explore: explore.reducer, network: network.reducer, user: user.reducer },
  });
  const Stack = createStackNavigator();
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Page">{(props) => renderPage(props as never)}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );
  // Runs inside `act`, so that the state updates caused by timers are rendered before the checks.
  await act(() => jest.advanceTimersByTimeAsync(500));
  // `getByText` throws unless exactly one element matches, so a text that appears twice fails too.
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy();
  // `queryByText` returns null instead of throwing, which makes it fit to check for absence.
  expect(screen.queryByText(missingText)).toBeNull();
});
