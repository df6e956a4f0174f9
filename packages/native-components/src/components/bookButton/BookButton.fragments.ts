/*
 * Declares the class fields that are passed to the booking button and its helpers, and derives
 * `BookButtonClass` from them. The `id` in the nested objects lets Apollo Client store them as
 * separate cache entries.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  class: graphql(`
    fragment BookButton on Class {
      id
      isStarred
      dropInProduct { id primaryPrice { id unitAmount } }
      endTime
      format
      gym { id address city name state zip scheduleURL }
      hasLimitedCapacity
      instructor2 { id classSettings { id noRefundWindowHours } }
      isAttending
      liveStreamEndTime
      name
      refundEndTime
      startTime
      totalCapacity
      usedCapacity
      calendarEventId
      isCancelled
    }
  `),
};

export type BookButtonClass = ResultOf<typeof fragments.class>;
