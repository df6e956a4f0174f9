import { type BreakpointName, isWeb, SCREEN_HEIGHT } from "../../utilities/platform";

/**
 * On phones, the box is as high as the window, because a shorter box would have no room for content while the keyboard is open.
 */
export const MAX_MODAL_HEIGHT = isWeb ? 600 : Infinity;
export const MAX_MODAL_WIDTH = isWeb ? 470 : Infinity;

/** Returns the height of the box. Steps can use it to calculate their own layout. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
