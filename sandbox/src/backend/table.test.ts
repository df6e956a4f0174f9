/*
 * Runs one small table through inserts, updates and a delete, and compares the row ids that each
 * way of reading returns. Later checks build on the earlier changes, so their order matters.
 */
import assert from "node:assert/strict";
import { test } from "node:test";
import { defineTable } from "./table.ts";

test("a table keeps its order and its indexes up to date after every change", () => {
  type Row = { id: number; time: number; owner: number | null; tags: string[] };
  const rows = defineTable<Row>()("Row", {
    order: "time",
    by: ["owner", "tags"],
    rankedBy: ["owner"],
  });
  for (const time of [30, 10, 20, 20, 40])
    rows.insert({ time, owner: time === 40 ? null : 1, tags: ["a", "b"] });
  const ids = (list: Row[]) => list.map(({ id }) => id);

  // Ids follow insertion, so row 1 has time 30. Rows 3 and 4 share time 20 and keep their
  // insertion order.
  assert.deepEqual(ids(rows.all()), [2, 3, 4, 1, 5]);
  assert.deepEqual(ids(rows.all({ from: 20, to: 30 })), [3, 4, 1]);
  assert.deepEqual(ids(rows.findBy("owner", 1, { from: 11 })), [3, 4, 1]);
  assert.deepEqual(rows.findBy("owner", null), []);

  rows.update(3, { time: 50, tags: ["b"] });
  rows.update(5, { owner: 1 });
  rows.delete(4);
  assert.deepEqual(ids(rows.findBy("tags", "a")), [2, 1, 5]);
  assert.deepEqual(ids(rows.findBy("owner", 1)), [2, 1, 5, 3]);
  rows.update(1, { owner: 3 });
  assert.deepEqual(ids([...rows.iterateRanked("owner", { isDescending: true })])[0], 1);
  // Row 3 now has time 50 and row 2 has 10, so both fall outside the span.
  assert.deepEqual(ids([...rows.iterate({ from: 11, to: 40, isDescending: true })]), [5, 1]);
  assert.throws(() => rows.getOrThrow(4), { message: "Row not found" });
});
