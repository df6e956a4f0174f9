type Review = { readonly feedback: string | null; readonly rating: number | null };

/** Whoever closes the question after a class leaves a review with neither stars nor words. */
export const getSaysAnything = ({ feedback, rating }: Review): boolean => Boolean(rating || feedback?.trim());

/** A list of reviews without the empty ones, which the server counts, too. */
export const leaveOutEmpty = <Row extends Review>({
  rows,
  total,
}: {
  rows: readonly Row[];
  total: number | null;
}) => {
  const shown = rows.filter(getSaysAnything);
  return { rows: shown, total: total === null ? null : total - (rows.length - shown.length) };
};
