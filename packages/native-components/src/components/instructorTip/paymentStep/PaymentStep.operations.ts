import { graphql } from "../../../graphql";
import { fragments } from "../../paymentMethodSelection/PaymentMethodSelection.operations";

export const userQuery = graphql(
  `
    query PaymentStep_userQuery($input: UserInput!) {
      user(input: $input) { ...PaymentMethodSelection }
    }
  `,
  [fragments.user],
);

export const leaveTipMutation = graphql(`
  mutation PaymentStep_leaveTip($input: LeaveTipInput!) {
    leaveTip(input: $input) { instructor { id } }
  }
`);
