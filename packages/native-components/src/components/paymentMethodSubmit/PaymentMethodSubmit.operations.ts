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

/**
 * Returns all stored cards, which updates the list of cards at once. A later update could replace a card
 * field that the member is using.
 */
export const addPaymentMethodMutation = graphql(
  `
    mutation PaymentMethodSubmit_addPaymentMethod($input: AddPaymentMethodInput!) {
      addPaymentMethod(input: $input) { ...PaymentMethodSelection }
    }
  `,
  [fragments.user],
);
