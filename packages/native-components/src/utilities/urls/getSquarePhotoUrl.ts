import { addImageParams } from "./addImageParams";

/**
 * Returns the URL of a stored photo that is no larger than the square that shows it. `side` is in points, each of which has
 * up to three pixels on a phone.
 */
export const getSquarePhotoUrl = (url: unknown, side: number): string | null =>
  addImageParams(url, { h: 3 * side, w: 3 * side });
