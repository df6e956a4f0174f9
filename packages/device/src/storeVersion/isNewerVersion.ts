/**
 * Returns whether `version` is newer than `otherVersion`. Versions such as "4.19.1" are compared number by
 * number.
 */
export const isNewerVersion = (version: string, otherVersion: string): boolean => {
  const numbers = version.split(".").map(Number);
  const otherNumbers = otherVersion.split(".").map(Number);
  for (const [index, number] of numbers.entries()) {
    const otherNumber = otherNumbers[index] ?? 0;
    if (number !== otherNumber) return number > otherNumber;
  }
  return false;
};
