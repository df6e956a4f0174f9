import { createHash } from "node:crypto";
import { globSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { readSettings, validateSettings } from "../packages/device/src/settings/table.ts";
import { root, run } from "./run.ts";

/** Where the app's page is built to. */
export const webRoot = `${root}app/dist/web`;

const stampFile = `${webRoot}/.built-from`;

const sources = [
  "app/*.*",
  "app/{assets,public,src}/**",
  "packages/*/{package.json,src/**}",
  "package-lock.json",
  "patches/*",
];

/** Changes when a file that the page is made of changes, or a setting that it is built with. */
const getStamp = (): string => {
  const hash = createHash("sha256").update(JSON.stringify(readSettings(process.env)));
  for (const path of globSync(sources, { cwd: root }).sort()) {
    const { mtimeMs, size } = statSync(root + path);
    hash.update(`${path} ${mtimeMs} ${size}\n`);
  }
  return hash.digest("hex");
};

const readStamp = (): string | null => {
  try {
    return readFileSync(stampFile, "utf8");
  } catch {
    return null;
  }
};

/** Builds the app's page when something has changed since the last time; answers whether there is a good one. */
export const buildWeb = async (): Promise<boolean> => {
  const faults = validateSettings(readSettings(process.env));
  for (const fault of faults) console.error(fault);
  if (faults.length) return false;
  const stamp = getStamp();
  if (stamp === readStamp()) return true;
  console.log("Building the app's page…");
  const build = await run("expo", ["export", "-p", "web", "--output-dir", "dist/web"], {
    cwd: "app",
    isQuiet: true,
  });
  if (build.status !== 0) console.error(build.output);
  else writeFileSync(stampFile, stamp);
  return build.status === 0;
};
