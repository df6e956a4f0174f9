import type { SystemBarsComponent } from "./types";

/** Renders nothing, because a browser has its own bars. */
export const SystemBars: SystemBarsComponent = () => null;
