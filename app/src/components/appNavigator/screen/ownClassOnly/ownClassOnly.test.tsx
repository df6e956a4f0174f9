import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { type RouteParams, routeNames, type ScreenProps } from "@quorvale/native-components/src/routes";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { configureStore } from "@reduxjs/toolkit";
import { act, render, screen, waitFor } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { NEVER, of, throwError } from "rxjs";
import { Screen } from "..";
import { getInstructorOnlyClassId } from "../Screen.utils";

/** Replaces all pages with empty ones, because these tests only cover who may open them. */
jest.mock("../../screens", () => ({ screens: new Proxy({}, { get: () => () => null }) }));

test("these pages can only be opened by the instructor of the class", () => {
  const hasOwnClassId = (name: string) =>
    getInstructorOnlyClassId({ key: name, name, params: { classId: 1, id: 1 } } as ScreenProps["route"]) ===
    1;
  expect(routeNames.filter(hasOwnClassId)).toEqual([
    "ClassDirectMessage",
    "GenerateStreamKey",
    "InstructorEventProfile",
    "InstructorEventPublicSettings",
    "InstructorEventStudio",
    "InstructorLiveStreamCompleted",
    "UpdateClassSchedule",
  ]);
});

const MEMBER_ID = 7;

const createResponse = (instructorId: number | null) =>
  of({ data: { class: { id: 1, instructor2: instructorId && { id: instructorId } } } });

test.each([
  ["is hidden from other users", createResponse(8), true],
  ["is shown to the instructor", createResponse(MEMBER_ID), false],
  ["is shown if the class has no instructor", createResponse(null), false],
  ["is shown until the server responds", NEVER, false],
  ["is shown without a connection", throwError(() => new Error("Network request failed")), false],
])("a page for the instructor of a class %s", async (_, response, isHidden) => {
  const store = configureStore({ reducer: { user: reduxStore.user.reducer } });
  store.dispatch(reduxStore.user.actions.setAuthToken({ token: "token", userId: MEMBER_ID }));
  const client = new ApolloClient({ cache: new InMemoryCache(), link: new ApolloLink(() => response) });
  const Stack = createStackNavigator<RouteParams>();
  await render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen component={Screen} initialParams={{ id: 1 }} name="InstructorEventProfile" />
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </Provider>,
  );
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await waitFor(() => expect(screen.queryByText("Page not found") !== null).toBe(isHidden));
});
