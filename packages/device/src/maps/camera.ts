import type { MapPoint, MapRegion } from "./types";

type Size = { width: number; height: number };

/** The visible part of the map: the point in its middle, and the number of pixels per degree. */
export type MapCamera = MapPoint & { pixelsPerLatitude: number; pixelsPerLongitude: number };

/**
 * Returns the part of the map to show, so that the whole region is visible and as large as possible. Toward
 * the poles, degrees of longitude become shorter, so they get fewer pixels.
 */
export const getCameraForRegion = (
  { latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion,
  size: Size,
): MapCamera => {
  const longitudeScale = Math.cos((latitude * Math.PI) / 180);
  const pixelsPerLatitude = Math.min(
    size.height / latitudeDelta,
    size.width / (longitudeDelta * longitudeScale),
  );
  return { latitude, longitude, pixelsPerLatitude, pixelsPerLongitude: pixelsPerLatitude * longitudeScale };
};

/** Returns how many pixels a point lies to the right of the map's middle (`x`), and below it (`y`). */
export const getPointOffset = ({ latitude, longitude }: MapPoint, camera: MapCamera) => ({
  x: (longitude - camera.longitude) * camera.pixelsPerLongitude,
  y: (camera.latitude - latitude) * camera.pixelsPerLatitude,
});

/** Returns the visible part of the map after the user has dragged the map by `x` and `y` pixels. */
export const getCameraAfterDrag = (camera: MapCamera, x: number, y: number): MapCamera => ({
  ...camera,
  latitude: camera.latitude + y / camera.pixelsPerLatitude,
  longitude: camera.longitude - x / camera.pixelsPerLongitude,
});

export const zoomCamera = (camera: MapCamera, factor: number): MapCamera => ({
  ...camera,
  pixelsPerLatitude: camera.pixelsPerLatitude * factor,
  pixelsPerLongitude: camera.pixelsPerLongitude * factor,
});
