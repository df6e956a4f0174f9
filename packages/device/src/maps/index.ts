import { loadView } from "../views";
import type { MapViewProps } from "./types";

export type { MapMarker, MapPoint, MapRegion, MapViewProps } from "./types";

export const MapView = loadView<MapViewProps>(async () => (await import("./PhoneMap")).PhoneMap);
