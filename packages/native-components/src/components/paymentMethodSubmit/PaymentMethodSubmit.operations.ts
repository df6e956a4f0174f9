import { graphql } from "../../graphql";
import { fragments } from "../paymentMethodSelection/PaymentMethodSelection.operations";

export const userQuery = graphql(`
  query PaymentMethodSubmit_userQuery($input: UserInput!) {
    user(input: $input) { id hasBillingAccount }
  }
`);

export const createBillingAccountMutation = graphql(`
  mutation PaymentMethodSubmit_createBillingAccount {
    createBillingAccount { id hasBillingAccount }
  }
`);

/** The answer brings the stored cards: a list that learnt of the new one later would replace a form in use. */
export const addPaymentMethodMutation = graphql(
  `
    mutation PaymentMethodSubmit_addPaymentMethod($input: AddPaymentMethodInput!) {
      addPaymentMethod(input: $input) { ...PaymentMethodSelection }
    }
  `,
  [fragments.user],
);
