import type { World } from "../../world/world.ts";
import type { NotificationRow, NotificationSubject } from "./records.ts";

/** Notifies a user, also over the WebSocket. `subject` is the field of `Notification` and the record it tells of. */
export const notify = (
  { db, now, publish }: World,
  userId: number,
  subject: NotificationSubject | null,
): Readonly<NotificationRow> => {
  const notification = db.notifications.insert({ userId, subject, createdTime: now(), seenTime: null });
  publish("newNotification", notification);
  return notification;
};

/** Takes a user's notification of a record back, once that no longer holds. */
export const withdrawNotification = (
  { db, publish }: World,
  userId: number,
  subject: NotificationSubject,
) => {
  for (const notification of db.notifications.by("userId", userId)) {
    if (notification.subject?.field !== subject.field || notification.subject.id !== subject.id) continue;
    db.notifications.delete(notification.id);
    publish("removeNotification", notification);
  }
};
