/*
 * Sample ratings in each size, plus the two unrated outcomes, which need `hideNoRatings` to be
 * false to show up.
 */
import { RatingText } from ".";

export const states = {
  tiny: <RatingText rating={4.5} ratingTotal={12} size="tiny" />,
  small: <RatingText rating={4.5} ratingTotal={12} size="small" />,
  medium: <RatingText rating={4.25} ratingTotal={1} />,
  "a new instructor": <RatingText approvedTime={Date.now() / 1000} hideNoRatings={false} />,
  "no reviews": <RatingText hideNoRatings={false} />,
};
