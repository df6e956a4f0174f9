import { alert } from "@quorvale/device";
import type { ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { generatePop, type Navigation } from "../../utilities/navigation";

/** How long the payment service may take to tell of a finished account. */
const PATIENCE = 5000;

/** Closes the screen and the one from which the payout pages were opened. */
const leave = (navigation: Navigation): void => generatePop({ navigation, pop: 2 })();

/** Ends the way once the account is valid. Until then something is missing after a while. */
export const waitForUpdate = ({
  hasValidPayoutAccount,
  navigation,
  setShowLoadingState,
}: {
  /** Null while it isn't known. */
  hasValidPayoutAccount: boolean | null;
  navigation: Navigation;
  setShowLoadingState: (isShown: boolean) => void;
}): (() => void) | undefined => {
  if (hasValidPayoutAccount) {
    leave(navigation);
    alert("Success!", "Your payout account has been successfully setup.");
    return undefined;
  }
  const timer = setTimeout(() => setShowLoadingState(false), PATIENCE);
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
    leave(navigation);
  };
