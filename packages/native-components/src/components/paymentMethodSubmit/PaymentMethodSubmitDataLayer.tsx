import { skipToken, useQuery } from "@apollo/client/react";
import { type ComponentProps, use } from "react";
import { useSelector } from "react-redux";
import { PaymentMethodSelectionContext } from "../../context/paymentMethodSelection";
import { useSendMutation } from "../../graphql";
import type { RootState } from "../../reduxStore";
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
  const authorizedUserId = useSelector(({ user }: RootState) => user.authorizedUserId);
  const {
    isPaying,
    pay,
    paymentSelectionRef,
    selectedPaymentMethod,
    shouldSaveNewCard,
    shouldSetAsDefault,
    shouldUseNewPaymentMethod,
  } = use(PaymentMethodSelectionContext);
  const { data, refetch } = useQuery(
    userQuery,
    authorizedUserId == null ? skipToken : { variables: { input: { id: authorizedUserId } } },
  );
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
      shouldUseNewPaymentMethod,
      submitPayment,
      validationCallback,
    });
  return (
    <ContainedButton {...buttonProps} isDisabled={isDisabled || isPaying} onPress={() => pay(payment)}>
      {buttonText || "Submit"}
    </ContainedButton>
  );
};
