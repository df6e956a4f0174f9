import { type BreakpointName, isWeb, SCREEN_HEIGHT } from "../../utilities/platform";

/** On a phone the box is as high as the window: the keyboard would take all of a lower one. */
export const MAX_MODAL_HEIGHT = isWeb ? 600 : Infinity;
export const MAX_MODAL_WIDTH = isWeb ? 470 : Infinity;

/** The height of the box, from which its steps make their own. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
