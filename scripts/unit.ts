/**
 * Runs the unit tests whose path holds one of the given words: those of the app, its packages and the sandbox. Options for
 * the app's runner come after the words.
 */
import { globSync } from "node:fs";
import { root, run } from "./run.ts";

const given = process.argv.slice(2);
const firstOption = given.findIndex((text) => text.startsWith("-"));
const words = firstOption < 0 ? given : given.slice(0, firstOption);

const findTests = (pattern: string): string[] =>
  globSync(pattern, { cwd: root }).filter(
    (path) => !words.length || words.some((word) => path.toLowerCase().includes(word.toLowerCase())),
  );

const hasAppTests = findTests("{app,packages/*}/src/**/*.test.{ts,tsx}").length > 0;
const sandboxTests = findTests("sandbox/src/**/*.test.ts");

const runs = [
  hasAppTests && (await run("jest", given, { cwd: "app" })),
  sandboxTests.length > 0 && (await run("node", ["--test", ...sandboxTests])),
].filter((result) => result !== false);
if (!runs.length) console.error(`No test has "${words.join('" or "')}" in its path`);
process.exitCode = runs.length && runs.every(({ status }) => status === 0) ? 0 : 1;
