import { useApolloClient, useSubscription } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { graphql } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import type { ScreenProps } from "../../routes";
import { generateOpenURL } from "../../utilities/device";
import { PayoutPage, usePayoutLink } from "../payoutAccount";
import { waitForUpdate } from "./StripeConnect.utils";

export const userQuery = graphql(`
  query StripeConnectReturn_userQuery($input: UserInput!) {
    user(input: $input) { id instructor { id hasValidPayoutAccount } }
  }
`);

export const createPayoutAccountLinkMutation = graphql(`
  mutation StripeConnectReturn_createPayoutAccountLink($input: CreatePayoutAccountLinkInput!) {
    createPayoutAccountLink(input: $input) { link }
  }
`);

export const instructorPaymentMethodUpdatedSubscription = graphql(`
  subscription StripeConnectReturn_instructorPayoutAccountUpdated {
    instructorPayoutAccountUpdated { id hasValidPayoutAccount }
  }
`);

/**
 * Shown when the instructor returns from the payment service's pages, even if their account is still
 * incomplete.
 */
export const StripeConnectReturnDataLayer = ({ navigation }: ScreenProps<"StripeConnectReturn">) => {
  const client = useApolloClient();
  const [showLoadingState, setShowLoadingState] = useState(true);
  const { link, onRetry } = usePayoutLink(createPayoutAccountLinkMutation);
  const { data, refetch } = useMemberQuery(userQuery);
  // The events update the cached instructor, which the query above reads.
  useSubscription(instructorPaymentMethodUpdatedSubscription, { context: { catchUp: refetch } });
  const hasValidPayoutAccount = data?.user?.instructor?.hasValidPayoutAccount ?? null;
  // Only runs `waitForUpdate` while this screen is focused. That function closes the topmost screens, so it
  // could close a screen that was opened later.
  const isFocused = useIsFocused();
  const waitWhileFocused = useEffectEvent(() =>
    isFocused ? waitForUpdate({ client, hasValidPayoutAccount, navigation, setShowLoadingState }) : undefined,
  );
  useEffect(() => waitWhileFocused(), [hasValidPayoutAccount, isFocused]);
  return showLoadingState ? (
    <PayoutPage title="Loading..." />
  ) : (
    <PayoutPage
      body="We still need a bit more information. Click below to complete your setup. If this screen shows again, contact Quorvale support."
      buttonText="Finish Setup"
      isDisabled={!link}
      onPress={generateOpenURL({ opensInSameTab: true, url: link })}
      onRetry={onRetry}
      title="Something is Missing"
    />
  );
};
