/** "1 Friend", "3 Friends" */
export const countThings = (count: number | null | undefined, thing: string): string =>
  `${count ?? 0} ${thing}${count === 1 ? "" : "s"}`;
