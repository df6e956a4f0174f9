/*
 * Picks the browser's map once, when the module loads: a simulated one with a dynamic import if
 * the start-up settings simulate a phone, otherwise `BrowserMap`.
 */
import { startUpSettings } from "../settings/startUpSettings";
import { createSimulatedView } from "../views/simulated";
import { BrowserMap } from "./BrowserMap";
import type { MapViewProps } from "./types";

export const MapView = startUpSettings.isPhoneSimulated
  ? createSimulatedView<MapViewProps>("Map", async () => (await import("./SimulatedMap")).SimulatedMap)
  : BrowserMap;
