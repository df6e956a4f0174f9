import type { Backend, Tables } from "../../backend/backend.ts";
import { type NotificationRow, type NotificationSubject, notificationTables } from "./records.ts";

type Notification = Readonly<NotificationRow>;

/** Notifies a user, also over the WebSocket. `subject` is the field of `Notification` and the record it tells of. */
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

/** Takes a user's notification of a record back, once that no longer holds. */
export const withdrawNotification = (backend: Backend, userId: number, subject: NotificationSubject) => {
  for (const notification of listNotificationsAbout(backend.db, userId, subject)) {
    backend.db.notifications.delete(notification.id);
    backend.publish("removeNotification", notification);
  }
};

/** The record that a notification tells of; undefined when it tells of none, and when the record is gone. */
export const findSubject = (db: Tables, { subject }: Notification) =>
  subject ? db[notificationTables[subject.field]].get(subject.id) : undefined;
