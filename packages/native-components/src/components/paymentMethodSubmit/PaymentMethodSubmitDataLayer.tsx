import { useApolloClient } from "@apollo/client/react";
import type { ComponentProps } from "react";
import { Keyboard } from "react-native";
import { usePaymentMethodSelection } from "../../context/paymentMethodSelection";
import { useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { ContainedButton } from "../containedButton";
import { userQuery as cardsQuery } from "../paymentMethodSelection/PaymentMethodSelection.operations";
import {
  addPaymentMethodMutation,
  createBillingAccountMutation,
  userQuery,
} from "./PaymentMethodSubmit.operations";
import { type PaymentOptions, submitRequest } from "./PaymentMethodSubmit.utils";

type PaymentMethodSubmitProps = PaymentOptions &
  Omit<ComponentProps<typeof ContainedButton>, "children" | "onPress"> & { buttonText?: string | null };

export const PaymentMethodSubmitDataLayer = ({
  buttonText,
  isDefaultCardCharged,
  isDisabled,
  isGuest,
  onError,
  onSuccess,
  submitPayment,
  validationCallback,
  ...buttonProps
}: PaymentMethodSubmitProps) => {
  const {
    changeSelection,
    isPaying,
    newCard,
    pay,
    paymentSelectionRef,
    selectedPaymentMethod,
    shouldSaveNewCard,
    shouldSetAsDefault,
    shouldUseNewPaymentMethod,
  } = usePaymentMethodSelection();
  const client = useApolloClient();
  const queryServer = useServerQuery();
  const userVariables = { input: { id: useAuthorizedUserId() ?? 0 } };
  const { data, refetch } = useMemberQuery(userQuery);
  const [addPaymentMethod] = useSendMutation(addPaymentMethodMutation);
  const addCardOnce = useSendOnce({
    outcomeCheck: createNewIdCheck(
      async (_: VariablesOf<typeof addPaymentMethodMutation>) =>
        (await queryServer(cardsQuery, userVariables))?.user?.paymentMethods,
      () => client.readQuery({ query: cardsQuery, variables: userVariables })?.user?.paymentMethods,
    ),
    getResendPrompt: () => [
      "Your card may already be saved",
      "If you continue, it may be saved twice.",
      "Continue",
    ],
    // Each new card is a separate request, even if the member enters the same card again.
    isKeyedByContent: true,
    key: "Card",
    send: addPaymentMethod,
  });
  const [createBillingAccount] = useSendMutation(createBillingAccountMutation);
  // If a purchase fails after its new card was stored, the next attempt uses the stored card.
  const storedNewCard = newCard?.isStored ? newCard.id : null;
  const storedCard = shouldUseNewPaymentMethod ? storedNewCard : selectedPaymentMethod;
  const isCardChosen = shouldUseNewPaymentMethod || selectedPaymentMethod !== null;
  const startPayment = () => {
    // Closes the keyboard, because further changes to the card wouldn't affect this payment.
    Keyboard.dismiss();
    return submitRequest({
      // For a stored card, the mutation only makes it the default, which is safe to repeat.
      addPaymentMethod: storedCard === null ? addCardOnce : addPaymentMethod,
      cardField: paymentSelectionRef?.current ?? null,
      createBillingAccount: () => createBillingAccount({}),
      // Refetches the user unless `data` has a billing account. `data` may still be loading, or be older than
      // the account.
      checkHasBillingAccount: async () =>
        data?.user?.hasBillingAccount || Boolean((await refetch()).data?.user?.hasBillingAccount),
      isDefaultCardCharged,
      isGuest,
      setNewCard: (card) => changeSelection({ newCard: card }),
      newCard,
      onError,
      onSuccess,
      selectedPaymentMethod: storedCard,
      shouldSaveNewCard,
      shouldSetAsDefault,
      shouldUseNewPaymentMethod: shouldUseNewPaymentMethod && storedCard === null,
      submitPayment,
      validationCallback,
    });
  };
  return (
    <ContainedButton
      {...buttonProps}
      isDisabled={isPaying || isDisabled || !isCardChosen}
      onPress={() => pay(startPayment)}
    >
      {buttonText || "Submit"}
    </ContainedButton>
  );
};
