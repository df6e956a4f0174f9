import { root, run } from "../../scripts/run.ts";

/** Builds one of the small pages of this folder, beside which the app is measured, and gives the folder that it is in. */
export const buildPage = async (name: string): Promise<string> => {
  const folder = `e2e/bench/${name}`;
  const build = await run("expo", ["export", "-p", "web"], { cwd: folder, isQuiet: true });
  if (build.status !== 0) throw new Error(`The page ${name} can't be built\n${build.output}`);
  return `${root}${folder}/dist`;
};
