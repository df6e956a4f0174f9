import { type ComponentProps, use } from "react";
import { PaymentMethodSelectionContext } from "../../context/paymentMethodSelection";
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
  onError,
  onSuccess,
  submitPayment,
  validationCallback,
  ...buttonProps
}: PaymentMethodSubmitProps) => {
  const {
    isPaying,
    pay,
    paymentSelectionRef,
    selectedPaymentMethod,
    shouldSaveNewCard,
    shouldSetAsDefault,
    shouldUseNewPaymentMethod,
  } = use(PaymentMethodSelectionContext);
  const { data, refetch } = useMemberQuery(userQuery);
  const [addPaymentMethod] = useSendMutation(addPaymentMethodMutation);
  const [createBillingAccount] = useSendMutation(createBillingAccountMutation);
  const payment = () =>
    submitRequest({
      addPaymentMethod,
      cardField: paymentSelectionRef.current,
      createBillingAccount: () => createBillingAccount({}),
      // A press that comes before the answer waits for it; one after a failure asks again.
      getHasBillingAccount: async () =>
        (data?.user ?? (await refetch()).data?.user)?.hasBillingAccount ?? false,
      isDefaultCardCharged,
      isGuest,
      onError,
      onSuccess,
      selectedPaymentMethod,
      shouldSaveNewCard,
      shouldSetAsDefault,
      // Whoever has no stored card types one in.
      shouldUseNewPaymentMethod: shouldUseNewPaymentMethod || selectedPaymentMethod === null,
      submitPayment,
      validationCallback,
    });
  return (
    <ContainedButton {...buttonProps} isDisabled={isDisabled || isPaying} onPress={() => pay(payment)}>
      {buttonText || "Submit"}
    </ContainedButton>
  );
};
