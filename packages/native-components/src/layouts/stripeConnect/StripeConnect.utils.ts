import { alert } from "@quorvale/device";
import type { RouteName, ScreenProps } from "../../routes";
import { openUrl } from "../../utilities/device";
import { goBack, type Navigation, resetTo } from "../../utilities/navigation";

/** How long to wait for the payment service to confirm that the account is complete, in milliseconds. */
const TIMEOUT_MS = 5000;

const SETUP_ROUTES: readonly (string | undefined)[] = [
  "CreatePayoutAccount",
  "StripeConnectRefresh",
  "StripeConnectReturn",
  "UpdatePayoutAccount",
] satisfies RouteName[];

const getOpenRoutes = (navigation: Navigation) => navigation.getState()?.routes ?? [];

/** Counts the payout setup screens at the top of the navigation stack. */
const countSetupScreens = (navigation: Navigation): number => {
  const routes = getOpenRoutes(navigation);
  return routes.length - 1 - routes.findLastIndex(({ name }) => !SETUP_ROUTES.includes(name));
};

/** Closes the given number of payout setup screens at the top of the navigation stack. */
const closeSetupScreens = (navigation: Navigation, count: number): void => {
  const isWholeStack = count === getOpenRoutes(navigation).length;
  if (isWholeStack) resetTo({ navigation, routeName: "InstructorSettings" });
  else goBack({ navigation, times: count });
};

/**
 * The Apollo clients of users who have already seen the success message. The deep link may open the setup
 * again after that, and the message shouldn't appear twice.
 */
const notifiedClients = new WeakSet<object>();

/**
 * Closes the payout setup if the account is valid. Otherwise, hides the loading state after `TIMEOUT_MS`. The
 * screen then says that something is missing. Returns a function that stops the timer.
 */
export const waitForUpdate = ({
  client,
  hasValidPayoutAccount,
  navigation,
  setShowLoadingState,
}: {
  /** The user's Apollo client. */
  client: object;
  /** Null while it is unknown. */
  hasValidPayoutAccount: boolean | null;
  navigation: Navigation;
  setShowLoadingState: (isShown: boolean) => void;
}): (() => void) | undefined => {
  if (hasValidPayoutAccount) {
    const count = countSetupScreens(navigation);
    closeSetupScreens(navigation, count);
    if (count > 1 || !notifiedClients.has(client)) {
      alert("Success!", "Your payout account has been successfully setup.");
    }
    notifiedClients.add(client);
    return undefined;
  }
  const timer = setTimeout(() => setShowLoadingState(false), TIMEOUT_MS);
  return () => clearTimeout(timer);
};

export const handleButtonPress =
  ({
    link,
    navigation,
  }: {
    link: string | null;
    navigation: Pick<ScreenProps<"StripeConnectRefresh">["navigation"], "isFocused"> & Navigation;
  }) =>
  (): void => {
    // The button can still be pressed while the screen is closing. A second press would close other screens.
    if (!navigation.isFocused()) return;
    void openUrl(link, { opensInSameTab: true });
    // Closes the current setup screens, because the deep link that returns the user to the app opens a new
    // one.
    closeSetupScreens(navigation, Math.min(2, countSetupScreens(navigation)));
  };
