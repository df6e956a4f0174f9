/**
 * Runs all checks, the fastest first, and prints how many tests have passed and failed. A check without
 * tests, such as a build, counts as one test.
 */
import { type RunResult, run } from "./run.ts";
import { buildWeb } from "./web.ts";

type Counts = { passed: number; failed: number };

const sumMatches = (output: string, pattern: RegExp): number =>
  [...output.matchAll(pattern)].reduce((sum, match) => sum + Number(match[1]), 0);

/**
 * Creates a function that counts the passed and failed tests in the output of a test runner. If the runner
 * fails without a failed test, this counts as one failure.
 */
const generateCountTests = (passedPattern: RegExp, failedPattern: RegExp) => (result: RunResult) => {
  const failures = sumMatches(result.output, failedPattern);
  return {
    passed: sumMatches(result.output, passedPattern),
    failed: result.status === 0 ? failures : Math.max(failures, 1),
  };
};

const countAsOneTest = ({ status }: { status: number }): Counts =>
  status === 0 ? { passed: 1, failed: 0 } : { passed: 0, failed: 1 };

const countJestTests = generateCountTests(/^Tests:.*?(\d+) passed/gm, /^Tests:.*?(\d+) failed/gm);
const countNodeTests = generateCountTests(/^\S+ pass (\d+)$/gm, /^\S+ fail (\d+)$/gm);
const countPlaywrightTests = generateCountTests(/^\s+(\d+) (?:passed|flaky)/gm, /^\s+(\d+) failed/gm);

const steps: [name: string, check: () => Promise<Counts>][] = [
  ["API types", async () => countAsOneTest(await run("node", ["scripts/generateSchemaTypes.ts", "--check"]))],
  ["Types", async () => countAsOneTest(await run("npm", ["run", "types"]))],
  ["Lint and format", async () => countAsOneTest(await run("biome", ["ci", "--colors=off", "."]))],
  [
    "Unit and component tests",
    async () => countJestTests(await run("jest", [], { cwd: "app", env: { CI: "1" } })),
  ],
  ["Sandbox tests", async () => countNodeTests(await run("npm", ["test", "-w", "sandbox"]))],
  ["Native projects", async () => countAsOneTest(await run("node", ["scripts/checkNativeProjects.ts"]))],
  ["Web bundle", async () => countAsOneTest({ status: (await buildWeb()) ? 0 : 1 })],
  [
    "Android bundle",
    async () =>
      countAsOneTest(
        await run("expo", ["export", "-p", "android", "--output-dir", "dist/android"], { cwd: "app" }),
      ),
  ],
  [
    "Screens of both phones",
    async () => {
      // Build the bundles of both phones as JavaScript that Node can run.
      const options = ["--no-bytecode", "--no-minify", "--output-dir", "dist/phone"];
      const bundle = await run("expo", ["export", "-p", "android", "-p", "ios", ...options], {
        cwd: "app",
        isQuiet: true,
      });
      if (bundle.status !== 0) {
        console.error(bundle.output);
        return countAsOneTest(bundle);
      }
      const accounts = ["member", "instructor"];
      const runs = await Promise.all(
        ["android", "ios"].flatMap((platform) =>
          accounts.map((name) => run("node", ["scripts/phoneSmokeTest.ts", platform, name])),
        ),
      );
      return countAsOneTest(runs.find(({ status }) => status !== 0) ?? bundle);
    },
  ],
  [
    "Browser journeys",
    // Retry a failed browser test once, because the browser may have hung for a moment. Playwright lists such
    // tests as flaky, and they still need a closer look.
    async () => countPlaywrightTests(await run("playwright", ["test", "--retries=1"], { cwd: "e2e" })),
  ],
];

const total: Counts = { passed: 0, failed: 0 };
const failedSteps: string[] = [];
for (const [name, check] of steps) {
  console.log(`\n── ${name}`);
  const startTime = Date.now();
  const counts = await check().catch((error: Error) => {
    console.error(error.message);
    return { passed: 0, failed: 1 };
  });
  total.passed += counts.passed;
  total.failed += counts.failed;
  if (counts.failed) failedSteps.push(name);
  console.log(
    `── ${counts.failed ? "failed" : "passed"} in ${Math.round((Date.now() - startTime) / 1000)} s`,
  );
}
if (failedSteps.length) console.log(`\nFailed: ${failedSteps.join(", ")}`);
console.log(`\n${total.passed} passed, ${total.failed} failed`);
process.exitCode = total.failed ? 1 : 0;
