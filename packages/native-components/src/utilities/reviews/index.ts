type Review = { readonly feedback: string | null; readonly rating: number | null };

/** Whether a review has stars or text. Members who close the review prompt after a class leave an empty review. */
export const hasReviewContent = ({ feedback, rating }: Review): boolean =>
  Boolean(rating || feedback?.trim());

/** Removes empty reviews from a list, and subtracts them from its total, because the server counts them. */
export const omitEmptyReviews = <Feed extends { rows: readonly Review[]; total: number | null }>(
  feed: Feed,
): Feed => {
  const rows = feed.rows.filter(hasReviewContent);
  const total = feed.total === null ? null : feed.total - (feed.rows.length - rows.length);
  return { ...feed, rows, total };
};
