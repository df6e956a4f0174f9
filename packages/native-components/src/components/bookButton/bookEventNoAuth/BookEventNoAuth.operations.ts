import { graphql } from "../../../graphql";
import { fragments } from "../BookButton.fragments";
import { ClassBookingInfo } from "../ClassBookingInfo";

export const classQuery = graphql(
  `
    query BookEventNoAuth_class($input: ClassInput!) {
      class(input: $input) { id ...ClassBookingInfo ...BookButton }
    }
  `,
  [ClassBookingInfo.fragments.class, fragments.class],
);

export const purchaseClassAsGuestMutation = graphql(`
  mutation BookEventNoAuth_purchaseClassAsGuest($input: PurchaseClassAsGuestInput!) {
    purchaseClassAsGuest(input: $input) {
      class { id usedCapacity }
      user { id isAnonymous }
    }
  }
`);
