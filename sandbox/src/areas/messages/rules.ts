import type { Backend, Tables } from "../../backend/backend.ts";
import { type NotificationRow, type NotificationSubject, notificationTables } from "./records.ts";

type Notification = Readonly<NotificationRow>;

/** Stores a notification for a user, and publishes it to the user's devices. */
export const notify = (
  { db, now, publish }: Backend,
  userId: number,
  subject: NotificationSubject | null,
): Notification => {
  const notification = db.notifications.insert({ userId, subject, createdTime: now(), seenTime: null });
  publish("newNotification", notification);
  return notification;
};

const listNotificationsAbout = (db: Tables, userId: number, { field, id }: NotificationSubject) =>
  db.notifications
    .findBy("userId", userId)
    .filter(({ subject }) => subject !== null && subject.field === field && subject.id === id);

export const isNotifiedOf = (db: Tables, userId: number, subject: NotificationSubject): boolean =>
  listNotificationsAbout(db, userId, subject).length > 0;

/** Deletes a user's notification about a record, for example after a booking was cancelled. */
export const withdrawNotification = (backend: Backend, userId: number, subject: NotificationSubject) => {
  for (const notification of listNotificationsAbout(backend.db, userId, subject)) {
    backend.db.notifications.delete(notification.id);
    backend.publish("removeNotification", notification);
  }
};

/** Returns the record that a notification is about; undefined if there is none or if it was deleted. */
export const findNotificationSubject = (db: Tables, { subject }: Notification) =>
  subject ? db[notificationTables[subject.field]].get(subject.id) : undefined;
