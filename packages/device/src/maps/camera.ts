import type { MapPoint, MapRegion } from "./types";

type Size = { width: number; height: number };

/** What a map in the browser looks at: the point in its middle, and how many pixels a degree takes each way. */
export type MapCamera = MapPoint & { pixelsPerLatitude: number; pixelsPerLongitude: number };

/** The closest look that shows the whole region. A degree of longitude is shorter the farther north it lies. */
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

/** Where a point lies, in pixels right of and below the map's middle. */
export const getPointOffset = ({ latitude, longitude }: MapPoint, camera: MapCamera) => ({
  x: (longitude - camera.longitude) * camera.pixelsPerLongitude,
  y: (camera.latitude - latitude) * camera.pixelsPerLatitude,
});

/** The look after the map was dragged by so many pixels: what was under the finger stays there. */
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
