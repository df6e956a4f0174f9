/*
 * Tests how `LeaveReviewModalProvider` opens and closes the modal and when it navigates
 * afterwards. A small stack navigator renders the provider on its first screen, and
 * `ContextReader` hands the context to the test, which calls its functions as a component on the
 * screen would. The steps of the test share one navigator, so each starts from the stack that the
 * previous one left.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, screen } from "@testing-library/react-native";
import { use } from "react";
import {
  LeaveReviewModalContext,
  type LeaveReviewModalContextValue,
  type PostSurveyRouting,
} from "../../context/leaveReviewModal";
import type { RouteParams } from "../../routes";
import { flushPromises, renderWithStore } from "../../testing";
import { LeaveReviewModalProvider } from "./LeaveReviewModalProvider";

// Replaces the module that the provider imports lazily. Jest moves this call above the imports, so
// the factory has to load what it needs by itself.
jest.mock(".", () => {
  const { Text } = jest.requireActual("react-native");
  const { use } = jest.requireActual("react");
  const LeaveReviewModal = () => {
    const { classInstance } = use(
      jest.requireActual("../../context/leaveReviewModal").LeaveReviewModalContext,
    );
    // Shows the id, so that the test can tell which class the modal was opened for.
    return <Text>{`Review of ${classInstance?.id}`}</Text>;
  };
  return { LeaveReviewModal };
});

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const Stack = createStackNavigator<RouteParams>();
/**
 * Updated on each render of `ContextReader`. Read it anew after every `act`, since older functions
 * belong to an older render.
 */
let context: LeaveReviewModalContextValue;

const ContextReader = () => {
  context = use(LeaveReviewModalContext);
  return null;
};
const Screen = () => (
  <LeaveReviewModalProvider>
    <ContextReader />
  </LeaveReviewModalProvider>
);

/** Opens the modal twice in a row, as the video player may do, and then closes it. */
const openAndCloseReview = async (routing?: PostSurveyRouting, whileOpen = () => {}) => {
  // The second call replaces class 1 with class 2 while the modal stays open.
  for (const id of [1, 2]) {
    await act(() => {
      context.toggleReviewsModal({ id });
      if (routing) context.setPostSurveyRouting(routing);
    });
  }
  // Lets the lazy import of the modal finish before the text is looked up.
  await flushPromises();
  expect(screen.getByText("Review of 2")).toBeVisible();
  await act(whileOpen);
  // Without a class, this closes the modal, and the provider's effect then handles the routing.
  await act(() => context.toggleReviewsModal());
  await flushPromises();
  expect(screen.queryByText(/^Review/)).toBeNull();
};

test("after the review modal closes, the screen navigates once, unless another screen has opened", async () => {
  const ref = createNavigationContainerRef<RouteParams>();
  const getStack = () => ref.getRootState()?.routes.map(({ name }) => name);
  await renderWithStore(
    <ApolloProvider client={client}>
      <NavigationContainer ref={ref}>
        <Stack.Navigator screenOptions={{ animation: "none" }}>
          <Stack.Screen component={Screen} name="EventProfile" />
          <Stack.Screen name="Explore">{() => null}</Stack.Screen>
          <Stack.Screen name="InstructorProfile">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  // The routing was set twice, but only one screen is added.
  await openAndCloseReview({ params: { urlSlug: "ines" }, route: "InstructorProfile", type: "ROUTE" });
  expect(getStack()).toEqual(["EventProfile", "InstructorProfile"]);
  await act(() => ref.goBack());
  // A notification opens another screen while the modal is open.
  await openAndCloseReview({ route: "Explore", type: "BACK" }, () => ref.navigate("InstructorProfile"));
  // "BACK" would have left a different stack. The provider's screen wasn't focused, so it stayed
  // put.
  expect(getStack()).toEqual(["EventProfile", "InstructorProfile"]);
  await act(() => ref.goBack());
  await openAndCloseReview();
  // No routing was set this time. The stack would change here if the skipped "BACK" had been kept.
  expect(getStack()).toEqual(["EventProfile"]);
  await openAndCloseReview({ route: "Explore", type: "BACK" });
  // There is no screen below "EventProfile" to go back to, so the backup route takes its place.
  expect(getStack()).toEqual(["Explore"]);
});
