/*
 * Wraps the phone map in a lazy view, whose loader imports `PhoneMap` dynamically.
 */
import { createLazyView } from "../views";
import type { MapViewProps } from "./types";

export const MapView = createLazyView<MapViewProps>(async () => (await import("./PhoneMap")).PhoneMap);
