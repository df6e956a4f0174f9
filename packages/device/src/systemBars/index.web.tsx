import type { SystemBarsComponent } from "./types";

/** A browser has bars of its own. */
export const SystemBars: SystemBarsComponent = () => null;
