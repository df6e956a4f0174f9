/*
 * Adds the fragments to the data layer component itself, so that both are reachable under one
 * name.
 */
import { fragments } from "./ClassStream.fragments";
import { ClassStreamDataLayer } from "./ClassStreamDataLayer";

export { sideColumnStyle } from "./ClassStream.styles";
export { type PlaybackTime, useElapsedSeconds } from "./useElapsedSeconds";

export const ClassStream = Object.assign(ClassStreamDataLayer, { fragments });
