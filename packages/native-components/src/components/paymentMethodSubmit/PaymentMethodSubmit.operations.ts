import { graphql } from "../../graphql";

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

export const addPaymentMethodMutation = graphql(`
  mutation PaymentMethodSubmit_addPaymentMethod($input: AddPaymentMethodInput!) {
    addPaymentMethod(input: $input) { id }
  }
`);
