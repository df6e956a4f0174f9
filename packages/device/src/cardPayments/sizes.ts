/** The field has no height of its own. */
export const HEIGHT = 44;

/** A size as phones take it. */
export const getPoints = (size: number | string | undefined): number | undefined =>
  typeof size === "string" ? Number.parseFloat(size) : size;

/** A size as browsers take it. */
export const getPixels = (size: number | string | undefined): string | undefined =>
  typeof size === "number" ? `${size}px` : size;
