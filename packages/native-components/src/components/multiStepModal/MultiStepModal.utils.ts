import { type BreakpointName, isWeb, SCREEN_HEIGHT } from "../../utilities/platform";

export const MAX_MODAL_HEIGHT = 600;
export const MAX_MODAL_WIDTH = isWeb ? 470 : Infinity;

/** The height of the box, from which its steps make their own. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
