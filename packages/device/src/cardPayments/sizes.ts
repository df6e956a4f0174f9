/** Height of the card field, which has none by default. */
export const HEIGHT = 44;

/** Converts a size such as "14px" to a number, for phones. */
export const parsePoints = (size: number | string | undefined): number | undefined =>
  typeof size === "string" ? Number.parseFloat(size) : size;

/** Converts a size to a text such as "14px", for browsers. */
export const formatPixels = (size: number | string | undefined): string | undefined =>
  typeof size === "number" ? `${size}px` : size;
