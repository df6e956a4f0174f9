import { measureMerges } from "../../packages/native-components/src/graphql/mergeRows.bench.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

/** Measures how fast a page is merged into a long list, compared with searching the list for each row of the page. */
export const benchMerge = (): void => {
  const { merging, searching } = measureMerges();
  const times = `${merging.toFixed(1)} ms, with a simple search ${searching.toFixed(1)} ms`;
  reportMeasurement(`Merging 5,000 rows: ${times}, ratio`, merging / searching, 0.2);
};
