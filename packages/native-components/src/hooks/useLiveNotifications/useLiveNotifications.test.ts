/*
 * Tests the live list on two levels: first the pure function that applies an event to a feed, then
 * the hook with a real Apollo client. The client's link answers subscriptions from a subject that
 * the test controls, and leaves queries unanswered.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { act, renderHook } from "@testing-library/react-native";
import { OperationTypeNode } from "graphql";
import { NEVER, Subject } from "rxjs";
import { graphql } from "../../graphql";
import { useLiveNotifications } from ".";
import { applyNotificationEvent } from "./useLiveNotifications.utils";

test("adds each new notification once, and removes withdrawn ones", () => {
  const initialNotifications = [{ id: 1 }];
  const applyEvent = (event: Parameters<typeof applyNotificationEvent>[1]) =>
    applyNotificationEvent({ notificationsFeed: { notifications: initialNotifications } }, event)
      .notificationsFeed?.notifications;
  expect(applyEvent({ newNotification: { id: 2 } })).toEqual([{ id: 2 }, ...initialNotifications]);
  // A duplicate must give back the same array, not an equal copy. The same holds for an event
  // without data.
  expect(applyEvent({ newNotification: { id: 1 } })).toBe(initialNotifications);
  expect(applyEvent({ removeNotification: { id: 1 } })).toEqual([]);
  expect(applyEvent(null)).toBe(initialNotifications);
});

test("refetches a list that is still loading when an event arrives, as the response may be older", async () => {
  const events = new Subject<ApolloLink.Result>();
  // The query never answers, so the list is still loading when the event comes.
  const runQuery = jest.fn(() => NEVER);
  // Without `queryDeduplication: false`, the refetch would join the identical request under way
  // and never reach the link.
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ operationType }) =>
      operationType === OperationTypeNode.SUBSCRIPTION ? events : runQuery(),
    ),
    queryDeduplication: false,
  });
  const observable = client.watchQuery({
    query: graphql(`query Test_list { notificationsFeed(input: {}) { notifications { __typename id } } }`),
  });
  // Subscribing is what sends the first request, which the count of 1 below confirms.
  observable.subscribe({});
  const newNotificationSubscription = graphql(`subscription { newNotification { __typename id } }`);
  await renderHook(() => useLiveNotifications({ newNotificationSubscription, observable }));
  expect(runQuery).toHaveBeenCalledTimes(1);
  const newNotification = { __typename: "Notification", id: 3 };
  await act(() => events.next({ data: { newNotification, removeNotification: null } }));
  // The hook opens two subscriptions and both listen to the same subject, so one event may cause
  // more than one refetch. That is why no exact number is expected.
  expect(runQuery.mock.calls.length).toBeGreaterThan(1);
});
