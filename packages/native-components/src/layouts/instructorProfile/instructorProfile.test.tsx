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

type Answer = { data?: object; errors?: { message: string }[] };

const instructor = {
  __typename: "Instructor",
  activities: [],
  bio: null,
  hasValidPayoutAccount: true,
  id: 4,
  // No address can hold half an emoji. The page does without that link.
  instagramUsername: "ines\ud83d",
  isFavorite: false,
  subscribersTotal: 1,
  urlSlug: "ines",
  user: { __typename: "User", firstname: "Ines", id: 4, lastname: null, location: null, photo: null },
};
const unknown = { errors: [{ message: "Instructor not found" }] };
const refused = { errors: [{ message: "The database is busy" }] };
const found = { data: { instructorByUrlSlug: instructor } };

const empty = { data: { classesFeed: { __typename: "ClassesFeed", classes: [] } } };
const others = {
  InstructorProfile_InPerson_classesFeed: empty,
  InstructorProfile_Videos_classesFeed: empty,
};

beforeEach(() => {
  jest.useFakeTimers();
});

/** Opens the page by a link that holds both the id and the handle. Whatever has no answer stays under way. */
const open = async (answers: Record<string, Answer>) => {
  const link = new ApolloLink(({ operationName = "" }) => {
    const answer = answers[operationName];
    return answer ? of({ data: null, ...answer }) : NEVER;
  });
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
  await act(() => jest.advanceTimersByTimeAsync(100));
};

test.each<[string, string, Answer, Answer]>([
  ["one of the two ways finds the instructor", "Ines", unknown, found],
  ["neither does", "Page not found", unknown, unknown],
  ["one of them failed", "Try Again", refused, unknown],
])("when %s there is %p", async (_, text, byId, byUrlSlug) => {
  await open({ InstructorProfile_instructor: byId, InstructorProfile_instructorByUrlSlug: byUrlSlug });
  expect(screen.getByText(text)).toBeTruthy();
});

test.each<[string, string, Answer | null]>([
  ["is empty", "No upcoming classes", empty],
  ["is loading", "Happening Soon", null],
  ["never came", "Try Again", refused],
])("when three lists are empty and one %s there is %p", async (_, text, answer) => {
  await open({
    InstructorProfile_instructor: { data: { instructor } },
    ...others,
    ...(answer && { InstructorProfileHappeningSoon_classesFeed: answer }),
  });
  const texts = ["No upcoming classes", "Happening Soon", "Try Again"];
  expect(texts.filter((other) => screen.queryByText(other))).toEqual([text]);
});

test.each([
  ["can be paid", true, true],
  ["can't be paid", false, false],
  ["may be paid, as far as is known", null, true],
])("whether there is a tip for an instructor who %s", async (_, hasValidPayoutAccount, isOffered) => {
  await open({
    InstructorProfile_instructor: { data: { instructor: { ...instructor, hasValidPayoutAccount } } },
  });
  expect(screen.getByText("Share")).toBeTruthy();
  expect(screen.queryByText("Send Tip") !== null).toBe(isOffered);
});

test.each([
  "ines.moves",
  " @ines.moves",
  "https://www.instagram.com/ines.moves/?hl=en",
  "instagram.com/@ines.moves",
])("%j leads to the instructor's page on Instagram", (typed) => {
  expect(getInstagramUrl(typed)).toBe("https://www.instagram.com/ines.moves");
});
