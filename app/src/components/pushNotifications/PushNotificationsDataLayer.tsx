import { crashReports, permissions, pushMessaging } from "@quorvale/device";
import { useEffect } from "react";
import { handlePushReceived } from "./PushNotifications.utils";

/** Asks for leave to show notifications and follows those that are opened. It draws nothing. */
export const PushNotificationsDataLayer = () => {
  useEffect(() => {
    // A refusal changes nothing here: the phone then shows none.
    permissions.request("notifications").catch(crashReports.report);
    pushMessaging
      .getLaunchNotification()
      .then((notification) => notification && handlePushReceived(notification))
      .catch(crashReports.report);
    return pushMessaging.onNotificationOpened(handlePushReceived);
  }, []);
  return null;
};
