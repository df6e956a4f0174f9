/*
 * Declares the venue fields that the amenities section takes as its props.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  gym: graphql(`fragment AmenitiesSection on Gym2 { id amenities { id name } }`),
};

export type AmenitiesGym = ResultOf<typeof fragments.gym>;
