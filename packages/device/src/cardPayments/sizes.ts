/** Height of the card field, which has no default height. */
export const HEIGHT = 44;

/** Converts a size such as "14px" to a number, which phones need. */
export const toNumericSize = (size: number | string | undefined): number | undefined =>
  typeof size === "string" ? Number.parseFloat(size) : size;

/** Converts a size to a CSS value such as "14px", which browsers need. */
export const toCssSize = (size: number | string | undefined): string | undefined =>
  typeof size === "number" ? `${size}px` : size;
