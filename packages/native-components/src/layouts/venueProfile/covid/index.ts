/*
 * Attaches the fragments to the notice, for use in a parent's query.
 */
import { Covid as CovidView } from "./Covid";
import { fragments } from "./Covid.fragments";

export const Covid = Object.assign(CovidView, { fragments });
