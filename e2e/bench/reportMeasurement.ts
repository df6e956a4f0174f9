/** Prints a measurement and its limit. A measurement above the limit makes the whole run fail. */
export const reportMeasurement = (name: string, value: number, limit: number): void => {
  const isFine = value <= limit;
  console.log(`${isFine ? "✔" : "✖"} ${name} ${value.toPrecision(3)} (at most ${limit})`);
  if (!isFine) process.exitCode = 1;
};
