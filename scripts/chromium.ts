import { accessSync, constants } from "node:fs";
import { delimiter } from "node:path";
import { run } from "./run.ts";

const names = ["chromium", "chromium-browser", "google-chrome-stable", "google-chrome", "chrome.exe"];

const isRunnable = (path: string): boolean => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser of the journeys: the setting CHROMIUM, else one on the PATH. */
export const findChromium = (): string | undefined => {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const folders: string[] = (process.env.PATH ?? "").split(delimiter);
  return names.flatMap((name) => folders.map((folder) => `${folder}/${name}`)).find(isRunnable);
};

/** Installs a browser where there is none. Undefined means that Playwright's own has been installed. */
export const getChromium = async (): Promise<string | undefined> => {
  const found = findChromium();
  if (found) return found;
  console.log("Installing Chromium for the journeys…");
  if (process.getuid?.() === 0 && isRunnable("/usr/bin/apt-get")) {
    await run("apt-get", ["update"], { isQuiet: true });
    await run("apt-get", ["install", "-y", "chromium"], { isQuiet: true });
    const installed = findChromium();
    if (installed) return installed;
  }
  const install = await run("playwright", ["install", "chromium"]);
  if (install.status !== 0) throw new Error("No Chromium: install one, or name it in the setting CHROMIUM");
};
