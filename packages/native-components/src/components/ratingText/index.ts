import { graphql } from "../../graphql";
import { RatingText as RatingTextView } from "./RatingText";

/** What a query has to select for the widget. */
const partial = {
  gym: "id rating ratingTotal",
  instructor: "id approvedTime rating ratingTotal",
} as const;

const fragments = {
  gym: graphql(`fragment RatingTextGym on Gym2 { ${partial.gym} }`),
  instructor: graphql(`fragment RatingTextInstructor on Instructor { ${partial.instructor} }`),
};

export const RatingText = Object.assign(RatingTextView, { fragments, partial });
