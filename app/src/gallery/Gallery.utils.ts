/// <reference types="expo/types/metro-require" />
import type { ReactNode } from "react";

type GalleryFile = {
  states: Readonly<Record<string, ReactNode>>;
  /** Whether the states fill the whole width of the page. */
  isFullWidth?: boolean;
};

type Widget = GalleryFile & { name: string };

/** Each widget defines its states in a `.gallery.tsx` file next to it. This finds all these files, so they needn't be listed. */
const files = require.context("../../../packages/native-components/src", true, /\.gallery\.tsx$/);

export const widgets: readonly Widget[] = files
  .keys()
  .map(
    (path): Widget => ({
      name: path.replace(/^.*\/|\.gallery\.tsx$/g, ""),
      ...files<GalleryFile>(path),
    }),
  )
  .sort((first, second) => first.name.localeCompare(second.name));
