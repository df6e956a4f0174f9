import { fragments } from "./ClassStream.fragments";
import { ClassStreamDataLayer } from "./ClassStreamDataLayer";

export { type ClassTime, useElapsedSeconds } from "./useElapsedSeconds";

export const ClassStream = Object.assign(ClassStreamDataLayer, { fragments });
