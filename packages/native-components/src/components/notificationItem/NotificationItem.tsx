import type { FunctionComponent } from "react";
import {
  BookedClass,
  ClassCancelled,
  ClassReview,
  ClassUpdated,
  ClassUpdatedWithNote,
  FriendAttendingClass,
  InPersonReminder,
  ShareActivity,
  VideoUploadProcessed,
} from "./ClassItems";
import type {
  ItemProps,
  NotificationRecord,
  PayloadName,
  SchemaPayloadName,
} from "./NotificationItem.fragments";
import {
  CommentNotification,
  DirectMessageNotification,
  FavoritedInstructor,
  FriendRequestNotification,
  Group,
  HighFiveNotification,
  RegisteredUser,
  ReportedFeedItem,
  SubscribedInstructor,
  Tag,
} from "./SocialItems";

type Items = { [Name in PayloadName]: FunctionComponent<ItemProps<Name>> };

/**
 * The row for each kind of notification. A kind that is new in the schema needs its payload in the fragment,
 * and its row here.
 */
const items: Items = {
  bookedClass: BookedClass,
  classCancelled: ClassCancelled,
  classReview: ClassReview,
  classUpdated: ClassUpdated,
  classUpdatedWithNote: ClassUpdatedWithNote,
  directMessage: DirectMessageNotification,
  favoritedInstructor: FavoritedInstructor,
  feedItemComment: CommentNotification,
  feedItemHighFive: HighFiveNotification,
  friendAttendingClass: FriendAttendingClass,
  friendRequest: FriendRequestNotification,
  group: Group,
  inPersonReviewReminder: InPersonReminder,
  registeredUser: RegisteredUser,
  share: ShareActivity,
  subscribedInstructor: SubscribedInstructor,
  taggedInFeedItem: Tag,
  videoUploadProcessed: VideoUploadProcessed,
} satisfies Record<SchemaPayloadName, unknown>;

const payloadNames = Object.keys(items) as PayloadName[];

const renderNotification = <Name extends PayloadName>(name: Name, notification: NotificationRecord) => {
  const { createdTime, seenTime } = notification;
  const payload = notification[name];
  const Item: FunctionComponent<ItemProps<Name>> = items[name];
  return payload && <Item createdTime={createdTime} payload={payload} seenTime={seenTime} />;
};

/**
 * One row of the notification list. The notification's payload determines what the row says. A notification
 * without a payload is about a reported post. An old version of the app also finds no payload in a newer kind
 * of notification, and shows the same text, because no field of the API tells them apart.
 */
export const NotificationItem = ({ notification }: { notification: NotificationRecord }) => {
  const name = payloadNames.find((payloadName) => notification[payloadName]);
  if (name) return renderNotification(name, notification);
  const { createdTime, seenTime } = notification;
  return <ReportedFeedItem createdTime={createdTime} seenTime={seenTime} />;
};
