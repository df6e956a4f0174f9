/*
 * Defines the query that loads a class for payment, and the mutation that buys a spot in it.
 */
import { graphql } from "../../../graphql";
import { fragments } from "../BookButton.fragments";

/**
 * Fields such as `endTime`, which the purchase check reads, come from the `BookButton` fragment.
 */
export const classQuery = graphql(
  `
    query PayDropInFee_class($input: ClassInput!) {
      class(input: $input) {
        id
        googlePlace { id city state }
        ...BookButton
      }
    }
  `,
  [fragments.class],
);

export const purchaseClassMutation = graphql(`
  mutation PayDropInFee_addClassToSchedule($input: PurchaseClassInput!) {
    purchaseClass(input: $input) { id calendarEventId isAttending usedCapacity }
  }
`);
