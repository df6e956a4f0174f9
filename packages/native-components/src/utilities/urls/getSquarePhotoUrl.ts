import { addImageParams } from "./addImageParams";

/** A stored photo no larger than the square that it fills, whose side is given in points. A phone has up to three pixels in each. */
export const getSquarePhotoUrl = (url: unknown, side: number): string | null =>
  addImageParams(url, { h: 3 * side, w: 3 * side });
