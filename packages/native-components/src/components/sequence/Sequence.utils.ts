import type { ReactNode } from "react";

/** How many parts load ahead of the last one that shows. */
const AHEAD = 3;

/** How far below the window the parts are ready, in heights of the window. */
const RESERVE = 1.5;

export type Part = {
  readonly key: string;
  /** None while it isn't known yet whether the part belongs here. */
  readonly element?: ReactNode;
  /** Stands at the end while this is the next part to appear. */
  readonly placeholder: ReactNode;
};

/** How many parts show: all before the first one that has not settled. */
export const countShown = (parts: readonly Part[], settledKeys: ReadonlySet<string>): number => {
  const firstOpen = parts.findIndex(({ element, key }) => element === undefined || !settledKeys.has(key));
  return firstOpen < 0 ? parts.length : firstOpen;
};

type Scrolling = { readonly content: number; readonly offset: number; readonly window: number };

export const getIsNearEnd = ({ content, offset, window }: Scrolling): boolean =>
  content - offset - window < RESERVE * window;

/** How many parts are there, shown or not. None ever leaves: what a person has scrolled past stays as it was. */
export const countMounted = ({
  isNearEnd,
  mounted,
  shown,
}: {
  isNearEnd: boolean;
  mounted: number;
  shown: number;
}): number => (isNearEnd ? Math.max(mounted, shown + AHEAD) : mounted);
