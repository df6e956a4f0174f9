import type { MapPoint, MapRegion } from "./types";

type Size = { width: number; height: number };

/** The visible part of a map in the browser: the point in its middle, and the number of pixels per degree. */
export type MapCamera = MapPoint & { pixelsPerLatitude: number; pixelsPerLongitude: number };

/**
 * Returns the closest view that shows the whole region. Towards the north, a degree of longitude gets shorter, so it takes fewer
 * pixels.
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

/** Returns how many pixels a point lies to the right of and below the middle of the map. */
export const getPointOffset = ({ latitude, longitude }: MapPoint, camera: MapCamera) => ({
  x: (longitude - camera.longitude) * camera.pixelsPerLongitude,
  y: (camera.latitude - latitude) * camera.pixelsPerLatitude,
});

/** Returns the view after the map was dragged by `x` and `y` pixels. The point under the finger moves with the finger. */
export const moveCamera = (camera: MapCamera, x: number, y: number): MapCamera => ({
  ...camera,
  latitude: camera.latitude + y / camera.pixelsPerLatitude,
  longitude: camera.longitude - x / camera.pixelsPerLongitude,
});

export const zoomCamera = (camera: MapCamera, factor: number): MapCamera => ({
  ...camera,
  pixelsPerLatitude: camera.pixelsPerLatitude * factor,
  pixelsPerLongitude: camera.pixelsPerLongitude * factor,
});
