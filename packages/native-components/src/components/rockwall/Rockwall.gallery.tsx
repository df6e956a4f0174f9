/*
 * A single sample of the wall drawing, 340 points high.
 */
import { Rockwall } from ".";

export const isFullWidth = true;

export const states = { plain: <Rockwall height={340} /> };
