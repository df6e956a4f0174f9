import assert from "node:assert/strict";
import { mock, test } from "node:test";
import { createBackend } from "./backend.ts";

/** Returns the demo data that a backend has when it starts at this local time, as one text per record. */
const listDemoData = (time: string): string[] => {
  mock.timers.enable({ apis: ["Date"], now: new Date(time) });
  const { db } = createBackend("trial");
  mock.timers.reset();
  // A class's trend and the weekday of a series also depend on the date.
  const hideDates = (key: string, value: unknown) =>
    ["day", "trend"].includes(key) || (typeof value === "number" && value > 1e9) ? "date" : value;
  return Object.entries(db)
    .flatMap(([table, { all }]) => all().map((row) => `${table} ${JSON.stringify(row, hideDates)}`))
    .sort();
};

test("the demo data is the same every day, and only what is over depends on the hour", () => {
  // The clocks change on March 14.
  process.env.TZ = "America/New_York";
  const wednesday = listDemoData("2027-01-06T00:10");
  for (const time of ["2027-01-08T00:10", "2027-01-31T00:10", "2027-03-20T00:10"]) {
    assert.ok(listDemoData(time).join("\n") === wednesday.join("\n"), `The demo data differs at ${time}`);
  }
  const evening = new Set(listDemoData("2027-01-06T23:50"));
  const changedTables = wednesday.filter((row) => !evening.has(row)).map((row) => row.split(" ")[0]);
  assert.deepEqual([...new Set(changedTables)], ["classes"]);
});
