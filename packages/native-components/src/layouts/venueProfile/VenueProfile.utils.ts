/** How long the bar of a count is beside that of the largest one. It never vanishes. */
export const getBarLength = (count: number | null, largest: number | null): `${number}%` =>
  `${count && largest ? Math.max((count / largest) * 100, 1) : 1}%`;
