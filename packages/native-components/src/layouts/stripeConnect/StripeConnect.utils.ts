import { alert } from "@quorvale/device";
import type { RouteName, ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { generatePop, generateReset, type Navigation } from "../../utilities/navigation";

/** How long the payment service may take to tell of a finished account. */
const TIMEOUT_MS = 5000;

const SETUP_ROUTES: readonly (string | undefined)[] = [
  "CreatePayoutAccount",
  "StripeConnectRefresh",
  "StripeConnectReturn",
  "UpdatePayoutAccount",
] satisfies RouteName[];

const getOpenRoutes = (navigation: Navigation) => navigation.getState()?.routes ?? [];

/** How many screens of the set-up lie on top of the stack. */
const countSetupScreens = (navigation: Navigation): number => {
  const routes = getOpenRoutes(navigation);
  return routes.length - 1 - routes.findLastIndex(({ name }) => !SETUP_ROUTES.includes(name));
};

/** Closes the topmost screens, which belong to the set-up. */
const closeSetupScreens = (navigation: Navigation, count: number): void => {
  const isWholeStack = count === getOpenRoutes(navigation).length;
  const leaveSetup = isWholeStack
    ? generateReset({ navigation, routeName: "InstructorSettings" })
    : generatePop({ navigation, pop: count });
  leaveSetup();
};

/** Who has heard that the account is finished, by their client: the link back may come after the news of it. */
const notifiedClients = new WeakSet<object>();

/** Ends the way once the account is valid. Until then something is missing after a while. */
export const waitForUpdate = ({
  client,
  hasValidPayoutAccount,
  navigation,
  setShowLoadingState,
}: {
  /** That of the person. */
  client: object;
  /** Null while it isn't known. */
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
    // While the screen moves away it can still be pressed, and would close others.
    if (!navigation.isFocused()) return;
    void generateOpenURL({ url: link })();
    // The link back opens a screen of its own.
    closeSetupScreens(navigation, Math.min(2, countSetupScreens(navigation)));
  };
