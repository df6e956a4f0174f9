/*
 * Declares the gym fields that the venue card reads and derives its props from them.
 */
import { RatingText } from "../../../components/ratingText";
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  gym: graphql(`fragment Venue on Gym { city distance name state ${RatingText.partial.gym} }`),
};

export type VenueGym = ResultOf<typeof fragments.gym>;
