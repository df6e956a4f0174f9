/*
 * Builds the rows and sections of the settings menus as plain data, along with the handlers behind
 * them. Menus add their own rows to the shared sections through the options. Functions named
 * `generate...` only return a handler, so nothing happens until the row is pressed. Handlers that
 * sign out or switch the mode first call the given callback and then reset the navigation to the
 * start screen of the new state.
 */
import { alert, appUpdates } from "@quorvale/device";
import { QUORVALE_LINKS } from "../../constants";
import type { RouteName } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { generateGoToRoute, generateReset, type Navigation, resetTo } from "../../utilities/navigation";
import { isWeb } from "../../utilities/platform";

export type SettingsRow = {
  /** Must be unique within the menu, because it is used as the key of the row. */
  title: string;
  value?: string | null;
  onPress?: () => void;
  isError?: boolean;
  isLink?: boolean;
  isLoading?: boolean;
  /**
   * Independent of `onPress`: the "Version" and "Sign Out" rows can be pressed but have no arrow.
   */
  showArrow?: boolean;
};

export type SettingsSection = { title: string; data: readonly SettingsRow[] };

/** Returns a row that opens another screen. */
export const getRouteRow = ({
  navigation,
  routeName,
  ...row
}: Omit<SettingsRow, "onPress" | "showArrow"> & {
  navigation: Navigation;
  routeName: RouteName;
}): SettingsRow => ({ ...row, onPress: generateGoToRoute({ navigation, routeName }), showArrow: true });

type LogoutOptions = { logout: () => void; navigation: Navigation };

/** Returns a handler that signs the user out without a confirmation. */
const generateHandleLogout =
  ({ logout, navigation }: LogoutOptions) =>
  (): void => {
    // Comes before the reset, so that the sign-out has been started by the time "Explore" opens.
    logout();
    resetTo({ navigation, routeName: "Explore" });
  };

/**
 * Used for the row, the title of the dialog and its confirming button, so a change affects all
 * three.
 */
const SIGN_OUT = "Sign Out";
const SIGN_OUT_PROMPT = "Are you sure you want to sign out?";

/**
 * Returns the handler of the "Sign Out" row, which asks before it signs the user out.
 */
export const generateLogout = (options: LogoutOptions) => (): void => {
  const onConfirm = generateHandleLogout(options);
  // In browsers, `confirm` blocks and returns the answer, so the handler can run right here.
  // Elsewhere, it is run by the button of the alert below.
  if (isWeb) {
    if (window.confirm(SIGN_OUT_PROMPT)) onConfirm();
    return;
  }
  // "Cancel" has no handler, so pressing it leaves the user signed in.
  alert(
    SIGN_OUT,
    SIGN_OUT_PROMPT,
    [
      { text: SIGN_OUT, style: "destructive", onPress: onConfirm },
      { text: "Cancel", style: "cancel" },
    ],
    { cancelable: false },
  );
};

/**
 * Returns a handler that looks for an update and installs it if there is one. The setter reports
 * only the check itself, and the menu uses that state to mark the row as loading.
 */
export const generateCheckForUpdate =
  ({ setIsCheckingForUpdate }: { setIsCheckingForUpdate: (isChecking: boolean) => void }) =>
  async (): Promise<void> => {
    setIsCheckingForUpdate(true);
    try {
      // Clears the flag as soon as the check ends, also when it fails, so the row doesn't stay
      // busy during the installation. `finally` passes a failure on to the `catch` below.
      const update = await appUpdates.checkForUpdate().finally(() => setIsCheckingForUpdate(false));
      // Awaited so that a failed installation ends in the same message as a failed check.
      if (update) await appUpdates.install();
      else alert("App is up-to-date. There is no update available.");
    } catch {
      alert("Something went wrong - try again!");
    }
  };

export const generateSwitchToConsumerMode =
  ({ navigation, switchToConsumerMode }: { navigation: Navigation; switchToConsumerMode: () => void }) =>
  (): void => {
    switchToConsumerMode();
    resetTo({ navigation, routeName: "Explore" });
  };

export const generateSwitchToInstructorMode = ({
  navigation,
  switchToInstructorMode,
}: {
  navigation: Navigation;
  switchToInstructorMode: () => void;
}): (() => void) => {
  // The reset is prepared here, but runs only on a press, after the mode has been switched.
  const openDashboard = generateReset({ navigation, routeName: "InstructorDashboard" });
  return () => {
    switchToInstructorMode();
    openDashboard();
  };
};

type SharedSectionsOptions = LogoutOptions & {
  /** Additional rows for the "ABOUT QUORVALE" section. They come before the rows that all menus share. */
  aboutRows?: readonly SettingsRow[];
  /**
   * Additional rows for the "SETTINGS" section, placed before "Theme".
   */
  settingsRows?: readonly SettingsRow[];
  /**
   * This state belongs to the caller. The update handler changes it through the setter, and the
   * caller must pass the new value in again for the row to show it. On the web, which has no such
   * row, neither is used.
   */
  isCheckingForUpdate: boolean;
  setIsCheckingForUpdate: (isChecking: boolean) => void;
  /**
   * Shown as the value of the "Version" row, so it has no effect on the web.
   */
  version: string;
};

/**
 * Returns the sections at the end of every settings menu: the app's settings, information about the app, and
 * "Sign Out".
 */
export const getSharedSections = ({
  aboutRows = [],
  isCheckingForUpdate,
  logout,
  navigation,
  setIsCheckingForUpdate,
  settingsRows = [],
  version,
}: SharedSectionsOptions): SettingsSection[] => [
  {
    title: "SETTINGS",
    data: [
      ...settingsRows,
      getRouteRow({ navigation, routeName: "ThemeSettings", title: "Theme" }),
      // The web site always runs the latest version, so it doesn't need these rows.
      ...(isWeb
        ? []
        : [
            {
              title: "Version",
              value: version,
              onPress: generateGoToRoute({ navigation, routeName: "VersionSettings" }),
            },
            {
              title: "Check for Updates",
              isLoading: isCheckingForUpdate,
              onPress: generateCheckForUpdate({ setIsCheckingForUpdate }),
              showArrow: true,
            },
          ]),
    ],
  },
  {
    title: "ABOUT QUORVALE",
    data: [
      ...aboutRows,
      {
        title: "Terms of Use",
        onPress: generateOpenURL({ url: QUORVALE_LINKS.TERMS }),
        showArrow: true,
      },
      {
        title: "Privacy Policy",
        onPress: generateOpenURL({ url: QUORVALE_LINKS.PRIVACY }),
        showArrow: true,
      },
      getRouteRow({ navigation, routeName: "ContactUs", title: "Contact Us" }),
    ],
  },
  { title: "", data: [{ title: SIGN_OUT, isError: true, onPress: generateLogout({ logout, navigation }) }] },
];
