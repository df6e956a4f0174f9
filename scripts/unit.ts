/** Runs the unit tests whose path contains one of the given words. Options for Jest come after the words. */
import { globSync } from "node:fs";
import { root, run } from "./run.ts";

const args = process.argv.slice(2);
const firstOption = args.findIndex((text) => text.startsWith("-"));
/**
 * With `table -t name`, only `table` is a path word; a leading option leaves no words, so every
 * test matches.
 */
const pathWords = firstOption < 0 ? args : args.slice(0, firstOption);

const findTests = (pattern: string): string[] =>
  globSync(pattern, { cwd: root }).filter(
    (path) => !pathWords.length || pathWords.some((word) => path.toLowerCase().includes(word.toLowerCase())),
  );

const hasAppTests = findTests("{app,packages/*}/src/**/*.test.{ts,tsx}").length > 0;
const sandboxTests = findTests("sandbox/src/**/*.test.ts");

/**
 * The suites run in turn, even if Jest fails. Jest gets the words and options, Node only the
 * matched paths. A skipped suite yields false and is dropped.
 */
const runs = [
  hasAppTests && (await run("jest", args, { cwd: "app" })),
  sandboxTests.length > 0 && (await run("node", ["--test", ...sandboxTests])),
].filter((result) => result !== false);
if (!runs.length) console.error(`No test path contains "${pathWords.join('" or "')}"`);
// `every` is true for an empty list, so the length check makes no match exit with 1.
process.exitCode = runs.length && runs.every(({ status }) => status === 0) ? 0 : 1;
