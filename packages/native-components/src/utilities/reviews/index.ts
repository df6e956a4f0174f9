type Review = { readonly feedback: string | null; readonly rating: number | null };

/** Whoever closes the question after a class leaves a review with neither stars nor words. */
export const hasReviewContent = ({ feedback, rating }: Review): boolean =>
  Boolean(rating || feedback?.trim());

/** A list of reviews without the empty ones, which the server counts, too. */
export const omitEmptyReviews = <Feed extends { rows: readonly Review[]; total: number | null }>(
  feed: Feed,
): Feed => {
  const rows = feed.rows.filter(hasReviewContent);
  const total = feed.total === null ? null : feed.total - (feed.rows.length - rows.length);
  return { ...feed, rows, total };
};
