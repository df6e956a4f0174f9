import { formatCount } from "@quorvale/core";

/** The distances that the user can select, in miles. */
export const DISTANCES = [1, 3, 5, 10, 25, 50] as const;

const clampStop = (stop: number): number => Math.min(Math.max(stop, 0), DISTANCES.length - 1);

export const getDistanceAtStop = (stop: number): number => DISTANCES[clampStop(stop)] ?? DISTANCES[0];

/**
 * Returns the distance that a touch on the slider selects. All distances are equally wide there, and
 * `position` counts them from the left edge. For example, 1.5 is the middle of the second one.
 */
export const getDistanceAtPosition = (position: number): number => getDistanceAtStop(Math.ceil(position) - 1);

/**
 * Returns the index of a distance on the slider. A link can contain a distance that the slider doesn't offer.
 * The slider then shows the next lower one.
 */
export const getStopForDistance = (distance: number): number =>
  clampStop(DISTANCES.findLastIndex((offered) => offered <= distance));

export const getMilesText = (distance: number): string => formatCount(distance, "Mile");

/** Returns the label of the distance filter. The filter can be on even if no distance is selected. */
export const getDistanceTitle = (distance: number | null | undefined): string =>
  distance ? getMilesText(distance) : "Any Distance";
