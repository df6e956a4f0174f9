import { accessSync, constants, existsSync } from "node:fs";
import { delimiter } from "node:path";
import { chromium } from "@playwright/test";
import { run } from "./run.ts";

const executableNames = [
  "chromium",
  "chromium-browser",
  "google-chrome-stable",
  "google-chrome",
  "chrome.exe",
];

const isRunnable = (path: string): boolean => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/**
 * Returns the path of the browser for the browser tests. It comes from the setting CHROMIUM, or from the
 * PATH.
 */
export const findChromium = (): string | undefined => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders: string[] = (process.env.PATH ?? "").split(delimiter);
  return executableNames.flatMap((name) => folders.map((folder) => `${folder}/${name}`)).find(isRunnable);
};

/** Installs Chromium for the browser tests, unless there already is a browser. */
export default async (): Promise<void> => {
  if (findChromium() || existsSync(chromium.executablePath())) return;
  console.log("Installing Chromium for the journeys…");
  if (process.getuid?.() === 0 && isRunnable("/usr/bin/apt-get")) {
    await run("apt-get", ["update"], { isQuiet: true });
    await run("apt-get", ["install", "-y", "chromium"], { isQuiet: true });
    if (findChromium()) return;
  }
  const install = await run("playwright", ["install", "chromium"]);
  if (install.status !== 0)
    throw new Error(
      "Chromium couldn't be installed. Install it yourself, or set CHROMIUM to the path of a browser.",
    );
};
