/*
 * Tests the instructor profile through its real queries, with an Apollo link that answers by
 * operation name. `openProfile` renders the screen in a navigator and waits until the mock
 * responses have arrived. Each test then checks the texts on the screen. The last test calls
 * `getInstagramUrl` directly and renders nothing.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, screen } from "@testing-library/react-native";
import { NEVER, of } from "rxjs";
import type { ScreenProps } from "../../routes";
import { renderWithStore } from "../../testing";
import { InstructorProfile } from ".";
import { getInstagramUrl } from "./actionBar/ActionBar.utils";

type MockResponse = { data?: object; errors?: { message: string }[] };

/**
 * The id and `urlSlug` match the route parameters in `openProfile`. Apollo's cache needs each
 * `__typename` to identify the objects and to match fragments.
 */
const instructor = {
  __typename: "Instructor",
  activities: [],
  bio: null,
  hasValidPayoutAccount: true,
  id: 4,
  // This name ends in half an emoji. It can't be part of a URL, so the profile has no link to Instagram.
  instagramUsername: "ines\ud83d",
  instructorProducts: [],
  isFavorite: false,
  subscribersTotal: 1,
  urlSlug: "ines",
  user: { __typename: "User", firstname: "Ines", id: 4, lastname: null, location: null, photo: null },
};
/**
 * Both responses are GraphQL errors. They differ only in their message, and the tests below expect
 * different screens for them.
 */
const notFound = { errors: [{ message: "Instructor not found" }] };
const serverError = { errors: [{ message: "The database is busy" }] };
const found = { data: { instructorByUrlSlug: instructor } };

const emptyFeed = { data: { classesFeed: { __typename: "ClassesFeed", classes: [] } } };
/**
 * Only the in-person and video operations are listed. The two video rows share one operation name,
 * so these two entries answer three of the four lists.
 */
const otherFeeds = {
  InstructorProfile_InPerson_classesFeed: emptyFeed,
  InstructorProfile_Videos_classesFeed: emptyFeed,
};

beforeEach(() => {
  // `openProfile` advances the fake clock, so the fake timers have to be in place before it runs.
  jest.useFakeTimers();
});

/** Opens the profile with both an id and a `urlSlug`. Queries without a mock response keep loading. */
const openProfile = async (responses: Record<string, MockResponse>) => {
  const link = new ApolloLink(({ operationName = "" }) => {
    // An operation that is not in `responses` gets `NEVER`, which neither emits nor completes. Its
    // query therefore stays in the loading state.
    const response = responses[operationName];
    return response ? of({ data: null, ...response }) : NEVER;
  });
  // A new client and cache for each call keep the results of one test out of the next.
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  const Stack = createStackNavigator();
  await renderWithStore(
    <ApolloProvider client={client}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen initialParams={{ id: 4, urlSlug: "ines" }} name="InstructorProfile">
            {(props) => <InstructorProfile {...(props as unknown as ScreenProps<"InstructorProfile">)} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>,
  );
  // The async version also lets promises settle between timers, which the responses need to reach
  // the screen. `act` applies the resulting state updates before the test goes on.
  await act(() => jest.advanceTimersByTimeAsync(100));
};

// The last case has a failed query by id and a `urlSlug` that leads nowhere. The profile has to
// offer another try, because a failure doesn't show that the instructor is missing.
test.each<[string, string, MockResponse, MockResponse]>([
  ["only the urlSlug leads to an instructor", "Ines", notFound, found],
  ["neither the id nor the urlSlug leads to an instructor", "Page not found", notFound, notFound],
  ["the query by id fails", "Try Again", serverError, notFound],
])("if %s, the profile shows %p", async (_, text, byId, byUrlSlug) => {
  await openProfile({ InstructorProfile_instructor: byId, InstructorProfile_instructorByUrlSlug: byUrlSlug });
  expect(screen.getByText(text)).toBeTruthy();
});

test.each<[string, string, MockResponse | null]>([
  ["is empty", "No upcoming classes", emptyFeed],
  ["is loading", "Happening Soon", null],
  ["fails to load", "Try Again", serverError],
])(
  "if three lists of classes are empty and the fourth %s, the profile shows %p",
  async (_, text, response) => {
    // Spreading null adds nothing. In the loading case the "Happening Soon" operation therefore
    // has no response and never finishes.
    await openProfile({
      InstructorProfile_instructor: { data: { instructor } },
      ...otherFeeds,
      ...(response && { InstructorProfileHappeningSoon_classesFeed: response }),
    });
    const texts = ["No upcoming classes", "Happening Soon", "Try Again"];
    // Comparing the whole filtered list also proves that the other two texts are absent. For
    // example, an error next to the "No upcoming classes" message would fail the test.
    expect(texts.filter((other) => screen.queryByText(other))).toEqual([text]);
  },
);

// Only an explicit false hides the tip button. Null means unknown and counts as yes.
test.each([
  ["can receive tips with a valid payout account", true, true],
  ["can't receive tips without a valid payout account", false, false],
  ["can receive tips as long as nothing is known about the payout account", null, true],
])("an instructor %s", async (_, hasValidPayoutAccount, isOffered) => {
  await openProfile({
    InstructorProfile_instructor: { data: { instructor: { ...instructor, hasValidPayoutAccount } } },
  });
  // This proves that the profile has loaded. Without it, the case that expects no "Send Tip" would
  // also pass on a blank screen.
  expect(screen.getByText("Share")).toBeTruthy();
  expect(screen.queryByText("Send Tip") !== null).toBe(isOffered);
});

// Covers a bare username, one with a space and an @ in front, a full URL with a query string, and
// a URL without a scheme.
test.each([
  "ines.moves",
  " @ines.moves",
  "https://www.instagram.com/ines.moves/?hl=en",
  "instagram.com/@ines.moves",
])("%j leads to the instructor's page on Instagram", (typed) => {
  expect(getInstagramUrl(typed)).toBe("https://www.instagram.com/ines.moves");
});
