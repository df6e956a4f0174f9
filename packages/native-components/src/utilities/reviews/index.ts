type Review = { readonly feedback: string | null; readonly rating: number | null };

/** Whether a review contains a rating or text. It has neither if the member closed the review prompt. */
export const hasReviewContent = ({ feedback, rating }: Review): boolean =>
  Boolean(rating || feedback?.trim());

/** Removes empty reviews from a list. The server counts them, so they are also subtracted from the total. */
export const omitEmptyReviews = <Feed extends { rows: readonly Review[]; total: number | null }>(
  feed: Feed,
): Feed => {
  const rows = feed.rows.filter(hasReviewContent);
  const total = feed.total === null ? null : feed.total - (feed.rows.length - rows.length);
  return { ...feed, rows, total };
};
