/*
 * Declares the class fields that the booking info displays and derives the component's type from
 * them, so the two can't drift apart.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`
    fragment ClassBookingInfo on Class {
      id
      dropInProduct { id primaryPrice { id unitAmount } }
      googlePlace { id city state }
      image { id url }
      instructor2 { id user { id firstname lastname } }
      name
      startTime
    }
  `),
};

export type ClassBookingInfoClass = ResultOf<typeof fragments.class>;
