/// <reference types="expo/types/metro-require" />
import type { ReactNode } from "react";

type GalleryFile = {
  states: Readonly<Record<string, ReactNode>>;
  /** Whether the states are drawn from edge to edge. */
  isFullWidth?: boolean;
};

type Widget = GalleryFile & { name: string };

/** Every widget keeps its states in a file beside it, where they are found without a list. */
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
