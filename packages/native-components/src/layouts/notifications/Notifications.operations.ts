import { NotificationItem } from "../../components/notificationItem";
import { graphql } from "../../graphql";

export const notificationsQuery = graphql(
  `
    query notificationsFeed($input: NotificationsFeedInput!) {
      notificationsFeed(input: $input) { notifications { ...NotificationItem } }
    }
  `,
  [NotificationItem.fragments.notification],
);

export const newNotificationSubscription = graphql(
  `
    subscription {
      newNotification { ...NotificationItem }
    }
  `,
  [NotificationItem.fragments.notification],
);
