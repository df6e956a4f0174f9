import { formatCount } from "@quorvale/core";

/** The miles to choose from. */
export const DISTANCES = [1, 3, 5, 10, 25, 50] as const;

const clampStop = (stop: number): number => Math.min(Math.max(stop, 0), DISTANCES.length - 1);

export const getDistanceAtStop = (stop: number): number => DISTANCES[clampStop(stop)] ?? DISTANCES[0];

/** A touch on the border of two stops means the lower one. */
export const getDistanceAtPosition = (position: number): number => getDistanceAtStop(Math.ceil(position) - 1);

/** A link may bring any distance, which then stands at the stop below it. */
export const getStopForDistance = (distance: number): number =>
  clampStop(DISTANCES.findLastIndex((offered) => offered <= distance));

export const getMilesText = (distance: number): string => formatCount(distance, "Mile");

/** That of the chip, which may be on without a distance. */
export const getDistanceTitle = (distance: number | null | undefined): string =>
  distance ? getMilesText(distance) : "Any Distance";
