/**
 * Returns the length of a bar in a chart, as a percentage of the longest bar. It is at least 1%, so that the
 * bar is always visible.
 */
export const getBarLength = (count: number | null, largest: number | null): `${number}%` =>
  `${count && largest ? Math.max((count / largest) * 100, 1) : 1}%`;
