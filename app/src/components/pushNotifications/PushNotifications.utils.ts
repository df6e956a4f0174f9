import type { PushNotification } from "@quorvale/device";
import { parseParams, type RouteName } from "@quorvale/native-components/src/routes";
import { navigateFromOutside } from "@quorvale/native-components/src/utilities/navigation";

type Target = {
  routeName: RouteName;
  /** The route parameter for the record's id. The notification contains this id under the name `idKey`. */
  param: string;
  idKey: string;
};

const classTarget: Target = { routeName: "EventProfile", param: "id", idKey: "classId" };
const feedItemTarget: Target = { routeName: "FeedDetails", param: "id", idKey: "feedItemId" };
const getProfileTarget = (idKey: string): Target => ({ routeName: "UserProfile", param: "userId", idKey });

/** The screen for each type of push message. The server defines the types. */
const targets: Record<string, Target> = {
  checkin_with: feedItemTarget,
  class_cancelled: classTarget,
  class_created: classTarget,
  class_invitation: classTarget,
  class_review: { routeName: "InstructorLiveStreamCompleted", param: "classId", idKey: "classId" },
  class_started: classTarget,
  class_starting: classTarget,
  class_updated: classTarget,
  direct_message: { routeName: "DirectMessage", param: "userId", idKey: "userId" },
  feed_item_comment: feedItemTarget,
  feed_item_high_fived: feedItemTarget,
  friend_request_accepted: getProfileTarget("recipientId"),
  friend_request_sent: getProfileTarget("senderId"),
  inperson_review_reminder: { routeName: "EventProfileReviews", param: "id", idKey: "classId" },
  new_contact_on_quorvale: getProfileTarget("userId"),
  shared_activity: classTarget,
};

/** Opens the screen that a notification is about. */
export const handlePushReceived = ({ data }: PushNotification): void => {
  const { type = "" } = data;
  const target = Object.hasOwn(targets, type) ? targets[type] : undefined;
  if (!target) return;
  const { idKey, param, routeName } = target;
  const params = parseParams(routeName, { [param]: data[idKey] });
  navigateFromOutside({ params, routeName });
};
