import { root, run } from "../../scripts/run.ts";

/**
 * Builds one of the small pages with which the app's speed is compared. Returns the folder of the built page.
 */
export const buildPage = async (name: string): Promise<string> => {
  const folder = `e2e/bench/${name}`;
  const build = await run("expo", ["export", "-p", "web"], { cwd: folder, isQuiet: true });
  if (build.status !== 0) throw new Error(`The page ${name} couldn't be built:\n${build.output}`);
  return `${root}${folder}/dist`;
};
