import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { act, renderHook } from "@testing-library/react-native";
import { OperationTypeNode } from "graphql";
import { NEVER, Subject } from "rxjs";
import { graphql } from "../../graphql";
import { useLiveNotifications } from ".";
import { applyNotificationEvent } from "./useLiveNotifications.utils";

test("the list follows what the server pushes", () => {
  const held = [{ id: 1 }];
  const update = (event: Parameters<typeof applyNotificationEvent>[1]) =>
    applyNotificationEvent({ notificationsFeed: { notifications: held } }, event).notificationsFeed
      ?.notifications;
  expect(update({ newNotification: { id: 2 } })).toEqual([{ id: 2 }, ...held]);
  expect(update({ newNotification: { id: 1 } })).toBe(held);
  expect(update({ removeNotification: { id: 1 } })).toEqual([]);
  expect(update(null)).toBe(held);
});

test("a list that is under way is asked for again after news, which its answer may lack", async () => {
  const news = new Subject<ApolloLink.Result>();
  const ask = jest.fn(() => NEVER);
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: new ApolloLink(({ operationType }) =>
      operationType === OperationTypeNode.SUBSCRIPTION ? news : ask(),
    ),
    queryDeduplication: false,
  });
  const observable = client.watchQuery({
    query: graphql(`query Test_list { notificationsFeed(input: {}) { notifications { __typename id } } }`),
  });
  observable.subscribe({});
  const newNotificationSubscription = graphql(`subscription { newNotification { __typename id } }`);
  await renderHook(() => useLiveNotifications({ newNotificationSubscription, observable }));
  expect(ask).toHaveBeenCalledTimes(1);
  const newNotification = { __typename: "Notification", id: 3 };
  await act(() => news.next({ data: { newNotification, removeNotification: null } }));
  expect(ask.mock.calls.length).toBeGreaterThan(1);
});
