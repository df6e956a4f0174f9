import { measureMerges } from "../../packages/native-components/src/graphql/mergeRows.bench.ts";
import { reportMeasurement } from "./reportMeasurement.ts";

/** A page that is merged into a long list, beside a search through the list for each of its rows. */
export const benchMerge = (): void => {
  const { merging, searching } = measureMerges();
  const times = `${merging.toFixed(1)} ms, by searching ${searching.toFixed(1)} ms`;
  reportMeasurement(`Merging 5,000 rows: ${times}, ratio`, merging / searching, 0.2);
};
