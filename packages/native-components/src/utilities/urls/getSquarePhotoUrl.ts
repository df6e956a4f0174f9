import { addImageParams } from "./addImageParams";

/**
 * Returns the URL of a photo in the size in which it is shown: a square whose sides are `side` points long. A phone has up
 * to three pixels per point.
 */
export const getSquarePhotoUrl = (url: unknown, side: number): string | null =>
  addImageParams(url, { h: 3 * side, w: 3 * side });
