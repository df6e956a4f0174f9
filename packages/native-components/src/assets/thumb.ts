import type { PictureSource } from "../components/picture";

type Point = readonly [x: number, y: number];

/**
 * The outlines of the thumbs-up icon: first the cuff of a sleeve, then the hand. The coordinates range from 0
 * to 24. The high-five animation also uses these outlines.
 */
// biome-ignore format: points of an outline read best in rows
export const thumbOutlines: readonly (readonly Point[])[] = [
  [[1, 9], [5, 9], [5, 21], [1, 21]],
  [
    [7, 9.2], [7.6, 7.6], [14.2, 1], [15.2, 2], [15.7, 3.2], [14.7, 8], [21, 8], [22.4, 8.6], [23, 10],
    [23, 12], [22.8, 12.8], [19.8, 19.8], [19.2, 20.6], [18, 21], [9, 21], [7.6, 20.4], [7, 19],
  ],
];

/** The thumbs-up icon, which stands for a high five. */
export const thumb = {
  paths: thumbOutlines.map((points) => `M${points.join("L")}Z`),
} satisfies PictureSource;
