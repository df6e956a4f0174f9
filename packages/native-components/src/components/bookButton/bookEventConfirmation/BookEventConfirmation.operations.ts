import { graphql } from "../../../graphql";
import { ClassBookingInfo } from "../ClassBookingInfo";

export const classQuery = graphql(
  `
    query BookEventConfirmation_class($input: ClassInput!) {
      class(input: $input) { id ...ClassBookingInfo }
    }
  `,
  [ClassBookingInfo.fragments.class],
);

export const registerAnonymousMutation = graphql(`
  mutation BookEventConfirmation_registerAnonymousUser($input: RegisterAnonymousUserInput!) {
    registerAnonymousUser(input: $input) { accessToken user { id } }
  }
`);

export const sendVerificationCodeMutation = graphql(`
  mutation BookEventConfirmation_sendVerificationCode($input: SendVerificationCodeInput!) {
    sendVerificationCode(input: $input)
  }
`);

/**
 * Finds the account with the guest's phone number. If the response to a registration was lost, this shows
 * whether it succeeded.
 */
export const ownerQuery = graphql(`
  query BookEventConfirmation_userByPhoneNumber($input: UserByPhoneNumberInput!) {
    userByPhoneNumber(input: $input) { id isAnonymous }
  }
`);
