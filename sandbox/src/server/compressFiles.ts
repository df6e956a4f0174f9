/*
 * Prepares gzip copies of a folder's compressible files, subfolders included, working on them
 * concurrently. The copies end in ".gz", which isn't in the set of extensions, so a later run
 * doesn't compress them again.
 */
import { readdir, readFile, stat, writeFile } from "node:fs/promises";
import { extname, join } from "node:path";
import { promisify } from "node:util";
import { gzip } from "node:zlib";

const compressible = new Set([".css", ".html", ".js", ".json", ".svg", ".ttf"]);

/**
 * A missing file counts as modified at 0, so without a copy the comparison is 0 >= 1700, for
 * example, and the copy gets written.
 */
const getModifiedTime = async (path: string) => (await stat(path).catch(() => null))?.mtimeMs ?? 0;

/** Saves a compressed copy next to each compressible file, unless there already is an up-to-date copy. */
export const compressFiles = async (folder: string) => {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const files = entries.filter((entry) => entry.isFile() && compressible.has(extname(entry.name)));
  await Promise.all(
    files.map(async ({ parentPath, name }) => {
      const path = join(parentPath, name);
      if ((await getModifiedTime(`${path}.gz`)) >= (await getModifiedTime(path))) return;
      await writeFile(`${path}.gz`, await promisify(gzip)(await readFile(path)));
    }),
  );
};
