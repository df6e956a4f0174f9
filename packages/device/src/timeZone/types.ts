export type TimeZoneService = {
  /** Whether the phone has come to another time zone since the app's start. The app's own clock stays behind. */
  hasChanged: () => Promise<boolean>;
  /** Starts the app anew, which sets its clock right. */
  restartApp: () => Promise<void>;
};
