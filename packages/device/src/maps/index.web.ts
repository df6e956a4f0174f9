import { startUpSettings } from "../settings/startUpSettings";
import { loadSimulatedView } from "../views/simulated";
import { BrowserMap } from "./BrowserMap";
import type { MapViewProps } from "./types";

export const MapView = startUpSettings.isPhoneSimulated
  ? loadSimulatedView<MapViewProps>("Map", async () => (await import("./SimulatedMap")).SimulatedMap)
  : BrowserMap;
