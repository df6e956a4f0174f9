/*
 * Declares the venue's images, which the photo slider takes as a prop.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  gym: graphql(`fragment VenueProfile_ImageSlider on Gym2 { id backgroundImages }`),
};

export type ImageSliderGym = ResultOf<typeof fragments.gym>;
