/** Returns the length of a bar relative to the longest one. It is at least 1%, so that the bar is always visible. */
export const getBarLength = (count: number | null, largest: number | null): `${number}%` =>
  `${count && largest ? Math.max((count / largest) * 100, 1) : 1}%`;
