/** A notification with the texts that its sender put beside what the phone shows. */
export type PushNotification = { data: Record<string, string> };

/** The permission to show notifications is one of the phone's permissions: "notifications". */
export type PushMessagingService = {
  /** The address of this phone for the push service. May take long, and fails when the service can't be reached. */
  getToken: () => Promise<string>;
  /** Ends all messages to the present address, and gives a new one. Without a network it fails, and all stays as it was. */
  renewToken: () => Promise<string>;
  /** The notification whose opening started the app. It is told once. */
  getLaunchNotification: () => Promise<PushNotification | null>;
  /** Follows the notifications that are opened while the app is in the background. */
  onNotificationOpened: (onOpened: (notification: PushNotification) => void) => () => void;
};
