import type { AppPackage } from "../appUpdates/types";
import type { CalendarEvent, PhoneCalendar } from "../calendar/types";
import { sandboxContacts } from "../contacts/sandboxContacts";
import type { PhoneContact } from "../contacts/types";
import type { FacebookLoginChoice } from "../facebook/types";
import type { NetworkReport } from "../networkState/types";
import type { Orientation } from "../orientation/types";
import type { PermissionChoices } from "../permissions/types";
import type { PushNotification } from "../pushMessaging/types";

/**
 * State of the simulated phone. Each service adds its own values here. The initial values match the sandbox:
 * the phone is in the sandbox's city, and its address book contains some of the sandbox's members.
 */
export type PhoneState = {
  /** How the user responds to permission prompts. A permission that isn't listed is granted. */
  permissions: PermissionChoices;
  position: { latitude: number; longitude: number };
  /** Estimated error of `position` in meters. Thousands if the user only shares an approximate one. */
  positionAccuracy: number;
  contacts: PhoneContact[];
  /** The phone's calendars, and the events that the app has added, by id. */
  calendars: { list: PhoneCalendar[]; events: Record<string, CalendarEvent> };
  /** Null simulates a push service that doesn't respond until a token is set. */
  pushToken: string | null;
  /** The notification that started the app. */
  launchNotification: PushNotification | null;
  /** Change this value to open a notification while the app is running. */
  openedNotification: PushNotification | null;
  /** The user's choice in the Facebook login. "ask" shows the login and waits for a press. */
  facebook: FacebookLoginChoice | "ask";
  facebookToken: string | null;
  /** The network state in unit tests. In a browser, the app uses the browser's own network state. */
  network: NetworkReport;
  /** How the phone is held. */
  orientation: Orientation;
  /** Height of the keyboard in pixels. Change this value to show or hide a keyboard. */
  keyboardHeight: number;
  /** Whether the phone has apps that can open URLs, for example an app for phone calls. */
  canOpenUrls: boolean;
  hasTimeZoneChanged: boolean;
  isNewerVersionInStore: boolean;
  /** The available over-the-air update, and the update that the app is running. */
  appUpdate: AppPackage | null;
  runningPackage: AppPackage | null;
  /** Change this value to false to interrupt a broadcast. */
  isStreamingServerReachable: boolean;
};

export const initialPhoneState: PhoneState = {
  permissions: {},
  position: { latitude: 38.9, longitude: -77.03 },
  positionAccuracy: 10,
  contacts: sandboxContacts,
  calendars: {
    list: [
      { id: "work", title: "Work", isPrimary: false, allowsModifications: true },
      { id: "personal", title: "Personal", isPrimary: true, allowsModifications: true },
      { id: "holidays", title: "Holidays", isPrimary: false, allowsModifications: false },
    ],
    events: {},
  },
  pushToken: "sandbox-push-token",
  launchNotification: null,
  openedNotification: null,
  facebook: "ask",
  facebookToken: null,
  network: { type: "wifi", isConnected: true, isInternetReachable: true },
  orientation: "PORTRAIT",
  keyboardHeight: 0,
  canOpenUrls: true,
  hasTimeZoneChanged: false,
  isNewerVersionInStore: false,
  appUpdate: null,
  runningPackage: null,
  isStreamingServerReachable: true,
};
