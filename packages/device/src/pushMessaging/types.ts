/** A push notification. `data` contains values for the app, which the user doesn't see. */
export type PushNotification = { data: Record<string, string> };

/**
 * Service for push messages. To show them, the app also needs the "notifications" permission from
 * `permissions`.
 */
export type PushMessagingService = {
  /**
   * Returns the token by which the push service identifies this phone. This may take long, and fails if the
   * service can't be reached.
   */
  getToken: () => Promise<string>;
  /**
   * Replaces the token, so that messages to the old token no longer arrive. Without a network, this fails and
   * the old token remains valid.
   */
  renewToken: () => Promise<string>;
  /**
   * Returns the notification that the user pressed to start the app, or null if there is none. Only the first
   * call returns it.
   */
  getLaunchNotification: () => Promise<PushNotification | null>;
  /**
   * Calls `onOpened` when the user opens a notification while the app is in the background. Ends when the
   * returned function is called.
   */
  onNotificationOpened: (onOpened: (notification: PushNotification) => void) => () => void;
};
