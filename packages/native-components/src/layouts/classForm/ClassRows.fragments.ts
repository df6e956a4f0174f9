/*
 * Defines which fields of a place the class forms need, and derives their type.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  place: graphql(`
    fragment ClassPlace on GooglePlace {
      id
      address
      city
      lat
      long
      name
      state
    }
  `),
};

export type ClassPlace = ResultOf<typeof fragments.place>;
