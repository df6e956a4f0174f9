/**
 * Returns the average of ratings from 1 to 5. Null and 0 mean that no rating was given. Without any ratings, the result is null.
 */
export const getAverageRating = (ratings: (number | null)[]): number | null => {
  const givenRatings = ratings.filter((rating) => rating !== null && rating > 0) as number[];
  if (givenRatings.length === 0) return null;
  return givenRatings.reduce((total, rating) => total + rating, 0) / givenRatings.length;
};
