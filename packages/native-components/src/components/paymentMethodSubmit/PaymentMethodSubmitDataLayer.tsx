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
    getResendPrompt: () => ["Your card may have been stored", "It may now be stored twice.", "Continue"],
    // A card that is typed again is another one to its processor.
    isKeyedByContent: true,
    key: "Card",
    send: addPaymentMethod,
  });
  const [createBillingAccount] = useSendMutation(createBillingAccountMutation);
  // What a failed purchase has stored pays like any other stored card, and isn't stored once more.
  const storedNewCard = newCard?.isStored ? newCard.id : null;
  const storedCard = shouldUseNewPaymentMethod ? storedNewCard : selectedPaymentMethod;
  const isCardChosen = shouldUseNewPaymentMethod || selectedPaymentMethod !== null;
  const startPayment = () => {
    // What is typed from now on wouldn't pay.
    Keyboard.dismiss();
    return submitRequest({
      // A stored card is only made the default one, which can't happen twice.
      addPaymentMethod: storedCard === null ? addCardOnce : addPaymentMethod,
      cardField: paymentSelectionRef?.current ?? null,
      createBillingAccount: () => createBillingAccount({}),
      // Before the answer nobody knows, and after a lost one there may be an account by now.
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
