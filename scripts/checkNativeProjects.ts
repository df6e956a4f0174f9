/**
 * Checks that the native projects can be generated, with all services. This fails if a new version of Expo or
 * of a plugin lacks the code that we change.
 *
 * The projects are generated twice in the same folder. The second run must not change them again.
 */
import { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { sandboxSettings } from "../packages/device/src/settings/table.ts";
import { root, run } from "./run.ts";

const folder = ".cache/nativeProjects";
const appFolder = `${root}${folder}/app`;

const removeFolder = () => rmSync(`${root}${folder}`, { force: true, recursive: true });
removeFolder();
process.on("exit", removeFolder);
mkdirSync(appFolder, { recursive: true });
symlinkSync(`${root}packages`, `${root}${folder}/packages`, "junction");
for (const name of ["app.config.ts", "assets", "package.json"]) {
  cpSync(`${root}app/${name}`, `${appFolder}/${name}`, { recursive: true });
}
writeFileSync(`${appFolder}/google.json`, "{}");
writeFileSync(`${appFolder}/google.plist`, '<plist version="1.0"><dict/></plist>');

const settings = Object.entries(sandboxSettings).map(([name, value]) => [
  name,
  value || "https://key@some.test/1",
]);
const env = {
  ...Object.fromEntries(settings),
  CI: "1",
  GOOGLE_SERVICES_FILE: "google.json",
  GOOGLE_SERVICES_PLIST: "google.plist",
};

const generateProjects = async (...options: string[]) => {
  const { output, status } = await run("expo", ["prebuild", "--no-install", ...options], {
    cwd: `${folder}/app`,
    env,
    isQuiet: true,
  });
  if (status === 0) return;
  console.error(output);
  process.exit(1);
};

await generateProjects();
for (const platform of ["android", "ios"]) {
  cpSync(`${appFolder}/${platform}`, `${root}${folder}/first/${platform}`, { recursive: true });
}
await generateProjects("--no-clean");
for (const platform of ["android", "ios"]) {
  const comparedFolders = [`first/${platform}`, `app/${platform}`];
  const { status } = await run("git", ["diff", "--no-index", ...comparedFolders], { cwd: folder });
  if (status !== 0) process.exitCode = 1;
}
