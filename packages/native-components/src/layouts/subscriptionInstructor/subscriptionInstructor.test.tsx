/*
 * Checks which params the picker sends back when a member searches for an instructor and presses
 * the result. The real data layer, screen and card run against a mocked Apollo link and a fake
 * navigation object, whose `dispatch` records the action.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { fireEvent, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { of } from "rxjs";
import { renderWithStore } from "../../testing";
import { SubscriptionInstructor } from ".";

/**
 * Lists each field that the query selects, with null for those without a value, because Apollo's
 * cache treats an absent field as missing data.
 */
const user = {
  __typename: "User",
  firstname: "Ines",
  id: 4,
  lastname: "Calder",
  location: null,
  photo: null,
};
/**
 * Sharing id 4 with the user is harmless, as the cache keys entries by type as well:
 * `Instructor:4` and `User:4`.
 */
const instructor = { __typename: "Instructor", id: 4, urlSlug: "ines", user };
const instructorsFeed = { __typename: "InstructorsFeed", instructors: [instructor] };

test.each([
  ["returns only the instructor if a link has opened the picker", {}, { urlSlug: "ines" }],
  ["also returns the plan if the picker knows it", { planName: "PRO" }, { planName: "PRO", urlSlug: "ines" }],
])("%s", async (_, params, choice) => {
  const dispatch = jest.fn();
  const props = {
    navigation: { dispatch, getState: () => ({ routes: [{ name: "Subscription" }] }) },
    route: { key: "picker", name: "SubscriptionInstructor", params },
  } as unknown as Parameters<typeof SubscriptionInstructor>[0];
  // Answers with the same feed whatever the search text is.
  const link = new ApolloLink(() => of({ data: { instructorsFeed } }));
  await renderWithStore(
    <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link })}>
      <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
        <SubscriptionInstructor {...props} />
      </SafeAreaInsetsContext>
    </ApolloProvider>,
  );
  await fireEvent.changeText(screen.getByRole("searchbox"), "Ines");
  await fireEvent.press(await screen.findByText("Ines Calder"));
  expect(dispatch.mock.lastCall[0].payload.params).toEqual(choice);
});
