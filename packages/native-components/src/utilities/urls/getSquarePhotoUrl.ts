import { addImageParams } from "./addImageParams";

/**
 * Returns the URL of a photo for a square that is `side` points wide. A phone has up to three pixels per
 * point.
 */
export const getSquarePhotoUrl = (url: unknown, side: number): string | null =>
  addImageParams(url, { h: 3 * side, w: 3 * side });
