import { graphql } from "../../graphql";
import type { ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { PayoutPage } from "./PayoutPage";
import { usePayoutLink } from "./usePayoutLink";

export const createPayoutAccountLinkMutation = graphql(`
  mutation UpdatePayoutAccount_createPayoutAccountLink($input: CreatePayoutAccountLinkInput!) {
    createPayoutAccountLink(input: $input) { link }
  }
`);

export const UpdatePayoutAccountDataLayer = ({ navigation }: ScreenProps<"UpdatePayoutAccount">) => {
  const { link, onRetry } = usePayoutLink(createPayoutAccountLinkMutation);
  return (
    <PayoutPage
      buttonText="Update Payout Account"
      headerTitle="Payout Account"
      isDisabled={!link}
      navigation={navigation}
      onPress={generateOpenURL({ url: link })}
      onRetry={onRetry}
    />
  );
};
