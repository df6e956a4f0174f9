import { loadView } from "../views";
import type { MapViewProps } from "./types";

export const MapView = loadView<MapViewProps>(async () => (await import("./PhoneMap")).PhoneMap);
