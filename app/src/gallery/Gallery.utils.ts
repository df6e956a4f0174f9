/// <reference types="expo/types/metro-require" />
import type { ReactNode } from "react";

type GalleryFile = {
  states: Readonly<Record<string, ReactNode>>;
  /** Whether each state of the widget is shown at the full width of the page. */
  isFullWidth?: boolean;
};

type Widget = GalleryFile & { name: string };

/** The `.gallery.tsx` files, which define the states of a widget. Most widgets have one in their folder. */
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
