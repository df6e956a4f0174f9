import { GRAPHQL_ENUMS } from "@quorvale/core";
import { useState } from "react";
import { graphql, useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import type { ScreenProps } from "../../routes";
import { openUrl } from "../../utilities/device";
import { showErrorAlert } from "../../utilities/errors";
import { type CountryCode, CreatePayoutAccount } from "./CreatePayoutAccount";
import { returnUrls } from "./usePayoutLink";

export const createPayoutAccountLinkMutation = graphql(`
  mutation CreatePayoutAccount_createPayoutAccountLink($input: CreatePayoutAccountLinkInput!) {
    createPayoutAccountLink(input: $input) { link }
  }
`);

/**
 * Lets instructors create a payout account on the payment service's pages. A deep link then opens
 * `StripeConnectReturn`. That screen closes this one once the account is valid.
 */
export const CreatePayoutAccountDataLayer = ({ navigation }: ScreenProps<"CreatePayoutAccount">) => {
  const [countryCode, setCountryCode] = useState<CountryCode>(
    GRAPHQL_ENUMS.PAYOUT_ACCOUNT_COUNTRY_CODES.unitedStates,
  );
  const [createLink] = useSendMutation(createPayoutAccountLinkMutation);
  const [onSubmit, isLoading] = useExclusiveAction(async () => {
    const { error, record } = await createLink({ input: { countryCode, ...returnUrls } });
    // Doesn't open the payment service's pages if the instructor has already left this screen.
    if (!navigation.isFocused()) return;
    if (record?.link) await openUrl(record.link, { opensInSameTab: true });
    else showErrorAlert(error, "Something went wrong - try again!", "");
  });
  return (
    <CreatePayoutAccount
      countryCode={countryCode}
      isLoading={isLoading}
      onSubmit={onSubmit}
      setCountryCode={setCountryCode}
    />
  );
};
