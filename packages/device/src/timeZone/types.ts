export type TimeZoneService = {
  /**
   * Returns whether the phone's time zone has changed since the app started. The app's own dates still use
   * the old one.
   */
  hasChanged: () => Promise<boolean>;
  /** Restarts the app, so that its dates use the new time zone. */
  restartApp: () => Promise<void>;
};
