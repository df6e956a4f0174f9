/** A push notification. `data` contains the values that its sender added to the visible text. */
export type PushNotification = { data: Record<string, string> };

/**
 * Service for push messages. It doesn't request the permission to show them. For that, request "notifications" from
 * `permissions`.
 */
export type PushMessagingService = {
  /**
   * Returns the token by which the push service identifies this phone. This may take long, and fails if the service can't be
   * reached.
   */
  getToken: () => Promise<string>;
  /**
   * Replaces the token with a new one, so that messages to the old token no longer arrive. Without a network, this fails and the
   * old token remains valid.
   */
  renewToken: () => Promise<string>;
  /** Returns the notification that the user opened to start the app. Each notification is returned only once. */
  getLaunchNotification: () => Promise<PushNotification | null>;
  /** Reports each notification that the user opens while the app is in the background, until the returned function is called. */
  onNotificationOpened: (onOpened: (notification: PushNotification) => void) => () => void;
};
