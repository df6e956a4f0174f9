import { graphql } from "../../graphql";

export const userQuery = graphql(`
  query Settings_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      firstname
      lastname
      hasBillingAccount
      instructor { id isApproved isReadyForReview }
      isEmployee
      photo
      subscription { id hasVenueAccess plan status }
    }
  }
`);
