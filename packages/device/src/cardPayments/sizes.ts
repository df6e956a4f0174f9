/** The field has no height of its own. */
export const HEIGHT = 44;

/** A size as phones take it. */
export const parsePoints = (size: number | string | undefined): number | undefined =>
  typeof size === "string" ? Number.parseFloat(size) : size;

/** A size as browsers take it. */
export const formatPixels = (size: number | string | undefined): string | undefined =>
  typeof size === "number" ? `${size}px` : size;
