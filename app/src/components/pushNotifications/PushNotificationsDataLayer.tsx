import { crashReports, permissions, pushMessaging } from "@quorvale/device";
import { useEffect } from "react";
import { handlePushReceived } from "./PushNotifications.utils";

/**
 * Requests the permission for notifications, and handles notifications that the user opens. Renders nothing.
 */
export const PushNotificationsDataLayer = () => {
  useEffect(() => {
    // The user's decision doesn't matter here. Without the permission, the phone simply shows no
    // notifications.
    permissions.request("notifications").catch(crashReports.report);
    pushMessaging
      .getLaunchNotification()
      .then((notification) => notification && handlePushReceived(notification))
      .catch(crashReports.report);
    return pushMessaging.onNotificationOpened(handlePushReceived);
  }, []);
  return null;
};
