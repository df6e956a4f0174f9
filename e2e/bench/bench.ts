/**
 * Measures the parts of the project that have to stay fast. `npm run bench` runs all measurements, `npm run
 * bench start scroll` only these two.
 */
import { benchMerge } from "./merge.ts";
import { benchPages } from "./pages.ts";
import { benchPlayback } from "./playback.ts";
import { benchSandbox } from "./sandbox.ts";
import { benchScroll } from "./scroll.ts";
import { benchStart } from "./start.ts";

const benches = {
  start: benchStart,
  pages: benchPages,
  scroll: benchScroll,
  playback: benchPlayback,
  sandbox: benchSandbox,
  merge: benchMerge,
};

const chosen = process.argv.slice(2);
for (const [name, bench] of Object.entries(benches)) {
  if (!chosen.length || chosen.includes(name)) await bench();
}
