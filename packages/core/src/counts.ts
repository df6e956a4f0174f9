const suffixes = ["", "K", "M", "B", "T"];

const roundToTenth = (value: number): number => Number(value.toFixed(1));

/** Returns the count with its noun, such as "1 Friend" or "3 Friends". */
export const formatCount = (count: number | null | undefined, noun: string): string =>
  `${count ?? 0} ${noun}${count === 1 ? "" : "s"}`;

/** Shortens a count to at most one decimal: 999, 1K, 12.3K, 2M. */
export const shortNumber = (value: number | null | undefined): string => {
  let amount = value ?? 0;
  let unit = 0;
  // Compare the rounded amount. Otherwise 999,960 would become "1000K" instead of "1M".
  while (roundToTenth(amount) >= 1000 && unit < suffixes.length - 1) {
    amount /= 1000;
    unit += 1;
  }
  return `${roundToTenth(amount)}${suffixes[unit]}`;
};
