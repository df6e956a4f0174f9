import { createHash } from "node:crypto";
import { globSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { readSettings, validateSettings } from "../packages/device/src/settings/table.ts";
import { root, run } from "./run.ts";

/** Where the app's page is built to. */
export const webRoot = `${root}app/dist/web`;

const hashFile = `${webRoot}/.built-from`;

const sources = [
  "app/*.*",
  "app/{assets,public,src}/**",
  "packages/*/{package.json,src/**}",
  "package-lock.json",
  "patches/*",
];

/** Changes when a file that the page is made of changes, or a setting that it is built with. */
const getSourceHash = (): string => {
  const hash = createHash("sha256").update(JSON.stringify(readSettings(process.env)));
  for (const path of globSync(sources, { cwd: root }).sort()) {
    const { mtimeMs, size } = statSync(root + path);
    hash.update(`${path} ${mtimeMs} ${size}\n`);
  }
  return hash.digest("hex");
};

const readBuiltHash = (): string | null => {
  try {
    return readFileSync(hashFile, "utf8");
  } catch {
    return null;
  }
};

/** Builds the app's page when something has changed since the last time; answers whether there is a good one. */
export const buildWeb = async (): Promise<boolean> => {
  const errors = validateSettings(readSettings(process.env));
  for (const error of errors) console.error(error);
  if (errors.length) return false;
  const hash = getSourceHash();
  if (hash === readBuiltHash()) return true;
  console.log("Building the app's page…");
  const build = await run("expo", ["export", "-p", "web", "--output-dir", "dist/web"], {
    cwd: "app",
    isQuiet: true,
  });
  if (build.status !== 0) console.error(build.output);
  else writeFileSync(hashFile, hash);
  return build.status === 0;
};
