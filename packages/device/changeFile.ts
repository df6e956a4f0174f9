import { copyFile, mkdir } from "node:fs/promises";
import { basename } from "node:path";
import { type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

type GeneratedFile = { modResults: { contents: string } };

/**
 * Changes a place in a generated file, also where it has been changed before. Without that place there is no project:
 * on a phone nobody would know what is missing.
 */
export const replaceInFile =
  (pattern: RegExp, replacement: string) =>
  <Project extends GeneratedFile>(project: Project): Project => {
    const { contents } = project.modResults;
    if (!pattern.test(contents)) throw new Error(`The generated project has nothing like ${pattern}`);
    project.modResults.contents = contents.replace(pattern, () => replacement);
    return project;
  };

/** Takes a file of our own code into the project for Android. `folder` is that of its package. */
export const withAndroidSourceFile: ConfigPlugin<{ file: string; folder: string }> = (
  config,
  { file, folder },
) =>
  withDangerousMod(config, [
    "android",
    async (project) => {
      const targetFolder = `${project.modRequest.platformProjectRoot}/app/src/main/java/${folder}`;
      await mkdir(targetFolder, { recursive: true });
      await copyFile(new URL(file, import.meta.url), `${targetFolder}/${basename(file)}`);
      return project;
    },
  ]);
