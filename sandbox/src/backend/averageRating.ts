/**
 * Returns the average rating; null if there are no ratings. Ignores null and 0, which mean that no rating was
 * given.
 */
export const getAverageRating = (ratings: (number | null)[]): number | null => {
  const givenRatings = ratings.filter((rating) => rating !== null && rating > 0) as number[];
  if (givenRatings.length === 0) return null;
  return givenRatings.reduce((total, rating) => total + rating, 0) / givenRatings.length;
};
