import { copyFile, mkdir } from "node:fs/promises";
import { basename } from "node:path";
import { type ConfigPlugin, withDangerousMod } from "expo/config-plugins";

type GeneratedFile = { modResults: { contents: string } };

/**
 * Replaces a part of a generated file. Throws if nothing matches `pattern`, so that no build silently lacks
 * the change. `pattern` also has to match the replacement, because the file may still contain it from an
 * earlier run.
 */
export const replaceInFile =
  (pattern: RegExp, replacement: string) =>
  <Project extends GeneratedFile>(project: Project): Project => {
    const { contents } = project.modResults;
    if (!pattern.test(contents))
      throw new Error(
        `Nothing in the generated file matches ${pattern}. Adapt the pattern to the new template.`,
      );
    project.modResults.contents = contents.replace(pattern, () => replacement);
    return project;
  };

/**
 * Copies one of our own source files into the Android project. `folder` is the path of the file's package,
 * such as "quorvale/requests".
 */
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
