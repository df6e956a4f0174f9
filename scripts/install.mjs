/**
 * Installs missing packages. This script runs before all others, so it must work without any packages, and in
 * any version of Node.
 */
import { spawnSync } from "node:child_process";
import { readFileSync } from "node:fs";
import { fileURLToPath } from "node:url";

const root = fileURLToPath(new URL("..", import.meta.url));

const readPackages = (path) => {
  try {
    return JSON.parse(readFileSync(`${root}/${path}`, "utf8")).packages;
  } catch {
    return {};
  }
};

/**
 * Checks whether all packages are installed. Optional packages may be missing, and npm never installs those
 * that the lock file marks as extraneous.
 */
const isInstalled = () => {
  const installed = readPackages("node_modules/.package-lock.json");
  return Object.entries(readPackages("package-lock.json")).every(
    ([path, { extraneous, optional, version }]) =>
      !path.includes("node_modules/") || optional || extraneous || installed[path]?.version === version,
  );
};

/**
 * Applies new patches to the installed packages. Returns false if a patch has changed, because its package
 * first has to be reinstalled.
 */
const applyPatches = () =>
  spawnSync(process.execPath, ["node_modules/patch-package/index.js", "--error-on-fail"], { cwd: root })
    .status === 0;

if (!isInstalled() || !applyPatches()) {
  console.log("Installing the packages…");
  const { status } = spawnSync("npm", ["ci", "--loglevel=error"], {
    cwd: root,
    shell: process.platform === "win32",
    stdio: "inherit",
  });
  if (status !== 0) {
    console.error("The packages couldn't be installed. See the errors above.");
    process.exit(1);
  }
}
