import { loadSimulatedView } from "../views/simulated";
import type { MapViewProps } from "./types";

export const MapView = loadSimulatedView<MapViewProps>(
  "Map",
  async () => (await import("./SimulatedMap")).SimulatedMap,
);
