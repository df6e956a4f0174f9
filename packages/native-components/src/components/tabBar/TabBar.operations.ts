/*
 * Holds the GraphQL documents behind the badges of the tab bar: queries for the starting values,
 * subscriptions for news, and the mutation that clears the notifications.
 */
import { graphql } from "../../graphql";

export const notificationsQuery = graphql(`
  query TabBar_notificationsFeed($input: NotificationsFeedInput!) {
    notificationsFeed(input: $input) { notifications { id seenTime } }
  }
`);

export const newNotificationSubscription = graphql(`
  subscription {
    newNotification { id seenTime }
  }
`);

/**
 * Selecting `id` and `seenTime` lets a normalized cache update the notifications that are already
 * loaded.
 */
export const markNotificationsAsSeenMutation = graphql(`
  mutation TabBar_markNotificationsAsSeen($input: MarkNotificationsAsSeenInput!) {
    markNotificationsAsSeen(input: $input) { id seenTime }
  }
`);

/** `useDirectMessages` refetches this query by its name. */
export const directMessagesQuery = graphql(`
  query TabBar_directMessagesFeed($input: DirectMessagesFeedInput!) {
    directMessagesFeed(input: $input) { total }
  }
`);

/**
 * Serves only as a signal, since the message count comes from `directMessagesQuery`.
 */
export const directMessageSentSubscription = graphql(`
  subscription TabBar_directMessageSent($input: DirectMessageSentInput!) {
    directMessageSent(input: $input) { id }
  }
`);
