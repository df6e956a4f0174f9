import { addArrays, mergeFirstPage } from "./mergeRows.ts";

const ROWS = 5000;
const ROUNDS = 5;

const createRows = (first: number) =>
  Array.from({ length: ROWS }, (_, index) => ({ __ref: `Class:${first + index}` }));

type Rows = ReturnType<typeof createRows>;

/** A simple merge to compare with. For each new row, it searches the whole list. */
const mergeBySearching = (existing: Rows, page: Rows) => [
  ...existing,
  ...page.filter(({ __ref }) => !existing.some((row) => row.__ref === __ref)),
];

const measureFastestRun = (merge: (existing: Rows, page: Rows) => unknown): number => {
  const times = Array.from({ length: ROUNDS }, () => {
    const [existing, page] = [createRows(0), createRows(ROWS)];
    const start = performance.now();
    merge(existing, page);
    return performance.now() - start;
  });
  return Math.min(...times);
};

/**
 * Measures how long it takes to merge 5,000 rows into 5,000 cached ones, in milliseconds. Compares the app's
 * functions with the simple merge.
 */
export const measureMerges = () => ({
  merging: Math.max(measureFastestRun(addArrays), measureFastestRun(mergeFirstPage)),
  searching: measureFastestRun(mergeBySearching),
});
