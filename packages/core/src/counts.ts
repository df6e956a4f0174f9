const suffixes = ["", "K", "M", "B", "T"];

const roundToTenth = (value: number): number => Number(value.toFixed(1));

/** "1 Friend", "3 Friends" */
export const formatCount = (count: number | null | undefined, noun: string): string =>
  `${count ?? 0} ${noun}${count === 1 ? "" : "s"}`;

/** A count in at most one decimal: 999, 1K, 12.3K, 2M. */
export const shortNumber = (value: number | null | undefined): string => {
  let amount = value ?? 0;
  let unit = 0;
  // The rounded amount decides, or 999,960 would read "1000K".
  while (roundToTenth(amount) >= 1000 && unit < suffixes.length - 1) {
    amount /= 1000;
    unit += 1;
  }
  return `${roundToTenth(amount)}${suffixes[unit]}`;
};
