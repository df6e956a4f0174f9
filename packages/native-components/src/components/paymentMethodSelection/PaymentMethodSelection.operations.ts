import { graphql } from "../../graphql";

export const fragments = {
  user: graphql(`
    fragment PaymentMethodSelection on User {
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
  `),
};

export const userQuery = graphql(
  `
    query PaymentMethodSelection_userQuery($input: UserInput!) {
      user(input: $input) { ...PaymentMethodSelection }
    }
  `,
  [fragments.user],
);
