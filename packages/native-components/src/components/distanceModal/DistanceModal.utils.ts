import { formatCount } from "@quorvale/core";

/** The distances that the user can select, in miles. */
export const DISTANCES = [1, 3, 5, 10, 25, 50] as const;

const clampStop = (stop: number): number => Math.min(Math.max(stop, 0), DISTANCES.length - 1);

export const getDistanceAtStop = (stop: number): number => DISTANCES[clampStop(stop)] ?? DISTANCES[0];

/**
 * Returns the distance that a touch on the slider selects. The slider has a stop for each distance, and `position` is measured in
 * stops from the slider's left edge. A touch on the border between two stops selects the lower one.
 */
export const getDistanceAtPosition = (position: number): number => getDistanceAtStop(Math.ceil(position) - 1);

/**
 * Returns the index of the slider's stop for a distance. A link can contain any distance. If it lies between two stops, the
 * slider shows the lower one.
 */
export const getStopForDistance = (distance: number): number =>
  clampStop(DISTANCES.findLastIndex((offered) => offered <= distance));

export const getMilesText = (distance: number): string => formatCount(distance, "Mile");

/** Returns the label of the distance filter. Users can switch the filter on without selecting a distance. */
export const getDistanceTitle = (distance: number | null | undefined): string =>
  distance ? getMilesText(distance) : "Any Distance";
