import { graphql } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { PayoutPage, usePayoutLink } from "../payoutAccount";
import { handleButtonPress } from "./StripeConnect.utils";

export const createPayoutAccountLinkMutation = graphql(`
  mutation StripeConnectRefresh_createPayoutAccountLink($input: CreatePayoutAccountLinkInput!) {
    createPayoutAccountLink(input: $input) { link }
  }
`);

/**
 * Shown when the link to the payment service's pages has expired. Such a link is only valid for a short time.
 */
export const StripeConnectRefreshDataLayer = ({ navigation }: ScreenProps<"StripeConnectRefresh">) => {
  const { link, onRetry } = usePayoutLink(createPayoutAccountLinkMutation);
  return (
    <PayoutPage
      body="For security reasons, your payout account setup link expired.  Click the button below to finish your setup."
      buttonText="Finish Setup"
      isDisabled={!link}
      onPress={handleButtonPress({ link, navigation })}
      onRetry={onRetry}
      title="Your Link Expired"
    />
  );
};
