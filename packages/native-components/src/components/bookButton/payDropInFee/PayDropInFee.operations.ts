import { graphql } from "../../../graphql";

export const classQuery = graphql(`
  query PayDropInFee_class($input: ClassInput!) {
    class(input: $input) {
      id
      dropInProduct { id primaryPrice { id unitAmount } }
      endTime
      googlePlace { id city state }
      instructor2 { id classSettings { id noRefundWindowHours } }
      isAttending
      name
      refundEndTime
      startTime
    }
  }
`);

export const purchaseClassMutation = graphql(`
  mutation PayDropInFee_addClassToSchedule($input: PurchaseClassInput!) {
    purchaseClass(input: $input) { id calendarEventId isAttending usedCapacity }
  }
`);
