import { measureMerges } from "../../packages/native-components/src/graphql/mergeRows.bench.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

/**
 * Measures how fast the API client adds new rows to a long list. For comparison, a simple merge searches the
 * whole list for each new row.
 */
export const benchMerge = (): void => {
  const { merging, searching } = measureMerges();
  const times = `${merging.toFixed(1)} ms, with a simple search ${searching.toFixed(1)} ms`;
  reportMeasurement(`Merging 5,000 rows: ${times}, ratio`, merging / searching, 0.2);
};
