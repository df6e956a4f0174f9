import { graphql } from "../../graphql";
import { RatingText as RatingTextView } from "./RatingText";

/** The fields that a query has to select for this widget. */
const partial = {
  gym: "id rating ratingTotal",
  instructor: "id approvedTime rating ratingTotal",
} as const;

const fragments = {
  gym: graphql(`fragment RatingTextGym on Gym2 { ${partial.gym} }`),
  instructor: graphql(`fragment RatingTextInstructor on Instructor { ${partial.instructor} }`),
};

export const RatingText = Object.assign(RatingTextView, { fragments, partial });
