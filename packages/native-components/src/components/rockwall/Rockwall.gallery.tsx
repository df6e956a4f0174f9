import { Rockwall } from ".";

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = { plain: <Rockwall height={340} /> };
