import { graphql } from "../../graphql";
import { generateOpenURL } from "../../utilities/device";
import { PayoutPage } from "./PayoutPage";
import { usePayoutLink } from "./usePayoutLink";

export const createPayoutAccountLinkMutation = graphql(`
  mutation UpdatePayoutAccount_createPayoutAccountLink($input: CreatePayoutAccountLinkInput!) {
    createPayoutAccountLink(input: $input) { link }
  }
`);

export const UpdatePayoutAccountDataLayer = () => {
  const { link, onRetry } = usePayoutLink(createPayoutAccountLinkMutation);
  return (
    <PayoutPage
      buttonText="Update Payout Account"
      headerTitle="Payout Account"
      isDisabled={!link}
      onPress={generateOpenURL({ opensInSameTab: true, url: link })}
      onRetry={onRetry}
    />
  );
};
