/*
 * Defines which venue fields a list row queries, and derives the row's data type from that
 * fragment so the two change together.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  gym: graphql(`
    fragment GymItem on Gym2 {
      id
      allowFreeCheckins
      address
      backgroundImage
      city
      distance
      name
      state
    }
  `),
};

export type GymItemGym = ResultOf<typeof fragments.gym>;
