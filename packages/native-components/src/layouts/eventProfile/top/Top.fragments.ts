/*
 * Declares what the top of the page needs for its picture, back button and offer, with its type.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`
    fragment Top on Class {
      id
      format
      gym { id backgroundImage }
      instructor2 { id instructorProducts { id price } urlSlug user { id firstname } }
      photo
    }
  `),
};

export type TopClass = ResultOf<typeof fragments.class>;
