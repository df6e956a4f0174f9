import { NotificationItem as NotificationItemView } from "./NotificationItem";
import { fragments } from "./NotificationItem.fragments";

export type { NotificationRecord } from "./NotificationItem.fragments";

/** One row of the notification list: `<NotificationItem notification={notification} />`. */
export const NotificationItem = Object.assign(NotificationItemView, { fragments });
