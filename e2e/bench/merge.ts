import { measureMerges } from "../../packages/native-components/src/graphql/mergeRows.bench.ts";

/** A page that is merged into a long list, beside a search through the list for each of its rows. */
export const benchMerge = (): void => {
  const { merging, searching } = measureMerges();
  const ratio = (merging / searching).toFixed(3);
  console.log(
    `Merging 5,000 rows: ${merging.toFixed(1)} ms, by searching ${searching.toFixed(1)} ms, ratio ${ratio} (at most 0.2)`,
  );
};
