import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { createNavigationContainerRef, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { act, screen } from "@testing-library/react-native";
import { reduxStore } from "../../reduxStore";
import type { RouteParams } from "../../routes";
import { renderWithStore } from "../../testing";
import { NotificationItem, type NotificationRecord } from ".";
import { formatNotificationTime } from "./NotificationItem.utils";

const Stack = createStackNavigator<RouteParams>();

type Payload = Partial<NotificationRecord>;

const me = { firstname: "Maya", friendRequest: null, id: 1, isFriend: false, lastname: "", photo: null };
const gavin = { ...me, firstname: "Gavin", id: 2, lastname: " Marsh" };
const yoga = { id: 3, name: "Yoga Flow" };

const getCancellation = (changes: object) =>
  ({
    classCancelled: { ...yoga, cancellationNote: "I am ill", format: "IN_PERSON", gym: null, ...changes },
  }) as Payload;

const review = { class: yoga, feedback: "", id: 4, user: gavin };

const renderNotification = (payload: Payload) => {
  const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
  const notification = { createdTime: 0, id: 1, seenTime: 0, ...payload } as NotificationRecord;
  return renderWithStore(
    <NavigationContainer>
      <ApolloProvider client={client}>
        <NotificationItem notification={notification} />
      </ApolloProvider>
    </NavigationContainer>,
  );
};

test.each<[string, Payload]>([
  ["Your post has been reported and is under review", {}],
  [
    "Gavin Marsh sent you a friend request",
    { friendRequest: { id: 5, recipient: me, sender: gavin, status: "CANCELLED" } },
  ],
  [
    "Gavin Marsh accepted your friend request",
    { friendRequest: { id: 5, recipient: gavin, sender: me, status: "ACCEPTED" } },
  ],
  [
    "cancelled a class you had on your schedule and your refund has been initiated. Please allow 5-10 business days for your refund to process",
    getCancellation({}),
  ],
  ["cancelled a class you had on your schedule", getCancellation({ gym: { id: 6 } })],
  ["cancelled a class you had on your schedule", getCancellation({ format: "LIVE_STREAM" })],
  ["Gavin Marsh left a 4-star review for your Yoga Flow class", { classReview: { ...review, rating: 4 } }],
  ["Gavin Marsh left a review for your Yoga Flow class", { classReview: { ...review, rating: 0 } }],
  [
    "How was Yoga Flow?  Leave some feedback!",
    { inPersonReviewReminder: { class: { ...yoga, format: "IN_PERSON", instructor2: null }, id: 7 } },
  ],
  [
    "Gavin Marsh tagged you in an activity at The Loft",
    { taggedInFeedItem: { checkin: { gym: { id: 8, name: "The Loft" }, id: 9, user: gavin }, id: 10 } },
  ],
])("%s", async (text, payload) => {
  const store = await renderNotification(payload);
  await act(() => store.dispatch(reduxStore.user.actions.fetchUserSuccess({ id: me.id })));
  expect(screen.getByText(text, { normalizer: (shown) => shown })).toBeVisible();
});

test.each([
  ["has no link to a class that was deleted after its end", false],
  ["leads to a class that was cancelled by its deletion", true],
])("a notification %s", async (_, isCancelled) => {
  const classUpdated = { ...yoga, format: "IN_PERSON", isActive: false, isCancelled };
  await renderNotification({ classUpdated } as Payload);
  expect(screen.getByText(/^changed the/).props.onPress !== undefined).toBe(isCancelled);
  expect(screen.queryAllByRole("button", { disabled: false, name: /Yoga Flow/ })).toHaveLength(
    isCancelled ? 1 : 0,
  );
});

test("screen readers open the notification by its sentence, while touches are left to the row", async () => {
  const ref = createNavigationContainerRef<RouteParams>();
  const notification = {
    createdTime: 0,
    feedItemComment: { comment: "Nice", feedItem: { id: 11 }, id: 10, user: gavin },
    id: 1,
    seenTime: 0,
  } as unknown as NotificationRecord;
  await renderWithStore(
    <NavigationContainer ref={ref}>
      <Stack.Navigator screenOptions={{ animation: "none" }}>
        <Stack.Screen name="Notifications">
          {() => <NotificationItem notification={notification} />}
        </Stack.Screen>
        <Stack.Screen name="FeedDetails">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const sentence = screen.getByText("left a comment on your activity");
  expect(sentence.props.onStartShouldSetResponder()).toBe(false);
  await act(() => sentence.props.onPress({ nativeEvent: {} }));
  expect(ref.getCurrentRoute()).toMatchObject({ name: "FeedDetails", params: { id: 11 } });
});

test("a notification shows its day and time, and after a week only its date", () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 12, 15) });
  const format = (day: number) => formatNotificationTime(new Date(2026, 2, day, 9, 5).getTime() / 1000);
  expect([12, 11, 9, 4].map(format)).toEqual([
    "Today at 9:05 AM",
    "Yesterday at 9:05 AM",
    "Last Monday at 9:05 AM",
    "03/04/2026",
  ]);
});
