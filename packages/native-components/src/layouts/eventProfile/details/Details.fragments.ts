/*
 * Names the class fields behind the detail lines. The view itself reads only refundEndTime, to
 * learn whether that time has passed; getDetailLines receives the whole object.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`
    fragment Details on Class {
      id
      dropInProduct { id primaryPrice { id unitAmount } }
      endTime
      equipmentNeeded
      format
      googlePlace { id city state }
      gym { id }
      hasLimitedCapacity
      instructor
      instructor2 { id classSettings { id noRefundWindowHours } }
      isAttending
      isCancelled
      refundEndTime
      skillLevel
      startTime
      totalCapacity
    }
  `),
};

export type DetailsClass = ResultOf<typeof fragments.class>;
