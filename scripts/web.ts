import { createHash } from "node:crypto";
import { globSync, readFileSync, statSync, writeFileSync } from "node:fs";
import { readSettings, validateSettings } from "../packages/device/src/settings/table.ts";
import { root, run } from "./run.ts";

/** The folder of the web build. */
export const webRoot = `${root}app/dist/web`;

const hashFile = `${webRoot}/.built-from`;

const sources = [
  "app/*.*",
  "app/{assets,public,src}/**",
  "packages/*/{package.json,src/**}",
  "package-lock.json",
  "patches/*",
];

/** Returns a hash of the files and settings from which the web page is built. */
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

/** Builds the web page if something has changed since the last build. Returns false if the build fails. */
export const buildWeb = async (): Promise<boolean> => {
  const errors = validateSettings(readSettings(process.env));
  for (const error of errors) console.error(error);
  if (errors.length) return false;
  const hash = getSourceHash();
  if (hash === readBuiltHash()) return true;
  console.log("Building the web page…");
  const build = await run("expo", ["export", "-p", "web", "--output-dir", "dist/web"], {
    cwd: "app",
    isQuiet: true,
  });
  if (build.status !== 0) console.error(build.output);
  else writeFileSync(hashFile, hash);
  return build.status === 0;
};
