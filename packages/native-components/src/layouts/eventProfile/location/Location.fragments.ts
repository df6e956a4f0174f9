/*
 * Declares where a class takes place. Only the gym's id is needed, because `GymLocation` takes
 * nothing else here.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`
    fragment Map on Class {
      id
      directions
      googlePlace { id address city lat long name state }
      gym { id }
    }
  `),
};

export type LocationClass = ResultOf<typeof fragments.class>;
/**
 * The place once it is known to exist, as `PlaceLocation` requires.
 */
export type Place = NonNullable<LocationClass["googlePlace"]>;
