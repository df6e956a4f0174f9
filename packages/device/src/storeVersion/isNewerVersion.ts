/** Compares versions such as "4.19.1" number by number. */
export const isNewerVersion = (version: string, than: string): boolean => {
  const numbers = version.split(".").map(Number);
  const others = than.split(".").map(Number);
  for (const [place, number] of numbers.entries()) {
    const other = others[place] ?? 0;
    if (number !== other) return number > other;
  }
  return false;
};
