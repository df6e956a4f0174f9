import type { ReactNode } from "react";

export type Part = {
  readonly key: string;
  /** None while it isn't known yet whether the part belongs here. */
  readonly element?: ReactNode;
  /** Stands in its place while it is one of the next parts to appear. */
  readonly placeholder: ReactNode;
};

/** How many parts show: all before the first one that has not settled. */
export const countShown = (parts: readonly Part[], settledKeys: ReadonlySet<string>): number => {
  const firstOpen = parts.findIndex(({ element, key }) => element === undefined || !settledKeys.has(key));
  return firstOpen < 0 ? parts.length : firstOpen;
};
