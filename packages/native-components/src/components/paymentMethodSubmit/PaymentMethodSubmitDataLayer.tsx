import type { ComponentProps } from "react";
import { Keyboard } from "react-native";
import { usePaymentMethodSelection } from "../../context/paymentMethodSelection";
import { useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { ContainedButton } from "../containedButton";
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
  isLoading,
  onError,
  onSuccess,
  submitPayment,
  validationCallback,
  ...buttonProps
}: PaymentMethodSubmitProps) => {
  const {
    changeSelection,
    isPaying,
    pay,
    paymentSelectionRef,
    selectedPaymentMethod,
    shouldSaveNewCard,
    shouldSetAsDefault,
    shouldUseNewPaymentMethod,
    storedNewCard,
  } = usePaymentMethodSelection();
  const { data, refetch } = useMemberQuery(userQuery);
  const [addPaymentMethod] = useSendMutation(addPaymentMethodMutation);
  const [createBillingAccount] = useSendMutation(createBillingAccountMutation);
  // What a failed purchase has stored pays like any other stored card, and isn't stored once more.
  const storedCard = shouldUseNewPaymentMethod ? storedNewCard : selectedPaymentMethod;
  const isCardChosen = shouldUseNewPaymentMethod || selectedPaymentMethod !== null;
  const payment = () => {
    // What is typed from now on wouldn't pay.
    Keyboard.dismiss();
    return submitRequest({
      addPaymentMethod,
      cardField: paymentSelectionRef?.current ?? null,
      createBillingAccount: () => createBillingAccount({}),
      // Before the answer nobody knows, and after a lost one there may be an account by now.
      getHasBillingAccount: async () =>
        data?.user?.hasBillingAccount || Boolean((await refetch()).data?.user?.hasBillingAccount),
      isDefaultCardCharged,
      isGuest,
      onError,
      onStoredInVain: (id) => changeSelection({ storedNewCard: id }),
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
      // While a payment is under way its text has to be read.
      isDisabled={!isPaying && (isDisabled || !isCardChosen)}
      isLoading={isLoading || isPaying}
      onPress={() => pay(payment)}
    >
      {buttonText || "Submit"}
    </ContainedButton>
  );
};
