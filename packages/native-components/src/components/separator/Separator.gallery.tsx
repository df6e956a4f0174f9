/*
 * Shows the separator, which takes no props, in its single state.
 */
import { Separator } from ".";

export const states = { line: <Separator /> };
