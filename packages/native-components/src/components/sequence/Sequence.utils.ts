import type { ReactNode } from "react";

export type Part = {
  readonly key: string;
  /** None while it isn't known yet whether the part belongs here. */
  readonly element?: ReactNode;
  /** Stands in its place while it is one of the next parts to appear. */
  readonly placeholder: ReactNode;
};

/** How many parts have their turn: all before the first one that the others still wait for. */
export const countShown = (parts: readonly Part[], passedKeys: ReadonlySet<string>): number => {
  const firstOpen = parts.findIndex(({ key }) => !passedKeys.has(key));
  return firstOpen < 0 ? parts.length : firstOpen;
};
