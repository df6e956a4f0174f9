type Row = { readonly id: number };

export type NotificationsFeed<Notification extends Row> = {
  notificationsFeed: { notifications: Notification[] | null } | null;
};

export type NotificationEvent<Notification extends Row> = {
  readonly newNotification?: Notification | null;
  readonly removeNotification?: Row | null;
};

/**
 * Adds a notification to the list or removes one, depending on the event. The server may send the same
 * notification several times, so duplicates are ignored.
 */
export const applyNotificationEvent = <Notification extends Row>(
  feed: NotificationsFeed<Notification>,
  event: NotificationEvent<Notification> | null | undefined,
): NotificationsFeed<Notification> => {
  const notifications = feed.notificationsFeed?.notifications;
  if (!notifications) return feed;
  const { newNotification: added, removeNotification: removed } = event ?? {};
  const replaceNotifications = (next: Notification[]) => ({
    ...feed,
    notificationsFeed: { ...feed.notificationsFeed, notifications: next },
  });
  if (removed) return replaceNotifications(notifications.filter(({ id }) => id !== removed.id));
  const isNew = added && !notifications.some(({ id }) => id === added.id);
  return isNew ? replaceNotifications([added, ...notifications]) : feed;
};
