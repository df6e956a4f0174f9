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
 * What the simulated phone answers. Each service adds its own part here, with values that fit the sandbox: the
 * phone stands in the sandbox's town and its address book holds some of the sandbox's people.
 */
export type PhoneState = {
  /** What the person says when asked for a permission. One that isn't named is granted. */
  permissions: PermissionChoices;
  position: { latitude: number; longitude: number };
  contacts: PhoneContact[];
  /** The phone's calendars, and by their ids the events that the app wrote. */
  calendars: { list: PhoneCalendar[]; events: Record<string, CalendarEvent> };
  /** Null is a push service that doesn't answer, until a token comes. */
  pushToken: string | null;
  /** The notification that started the app. */
  launchNotification: PushNotification | null;
  /** Change it to open a notification while the app runs. */
  openedNotification: PushNotification | null;
  /** What the member does at the login of Facebook; "ask" shows it. */
  facebook: FacebookLoginChoice | "ask";
  facebookToken: string | null;
  /** The network of unit tests; a page has the browser's own. */
  network: NetworkReport;
  /** How the phone is held. */
  orientation: Orientation;
  /** How much of the screen the keyboard covers. Change it to report one. */
  keyboardHeight: number;
  /** Whether the phone has a program for an address that the app may open. */
  canOpenUrls: boolean;
  hasTimeZoneChanged: boolean;
  isNewerVersionInStore: boolean;
  /** The update that waits for the app, and the one that it runs. */
  appUpdate: AppPackage | null;
  runningPackage: AppPackage | null;
  /** Change it to false to cut off a running broadcast. */
  isStreamingServerReachable: boolean;
};

export const initialPhoneState: PhoneState = {
  permissions: {},
  position: { latitude: 38.9, longitude: -77.03 },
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
