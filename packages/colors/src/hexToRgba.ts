/** Converts a hexadecimal color with three or six digits to a CSS `rgba()` color. */
export const hexToRgba = ({ hex, opacity }: { hex: string; opacity?: number | null }): string => {
  const digits = hex.replace(/^#/, "");
  const sixDigits = digits.length === 3 ? digits.replace(/./g, "$&$&") : digits;
  const color = Number.parseInt(sixDigits, 16);
  return `rgba(${(color >> 16) & 255}, ${(color >> 8) & 255}, ${color & 255}, ${opacity ?? 1})`;
};
