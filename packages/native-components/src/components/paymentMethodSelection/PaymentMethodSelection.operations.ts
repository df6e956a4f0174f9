import { graphql } from "../../graphql";

export const userQuery = graphql(`
  query PaymentMethodSelection_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      paymentMethods {
        id
        isDefault
        type
        cardBrand
        cardLast4
        cardExpirationMonth
        cardExpirationYear
      }
    }
  }
`);
