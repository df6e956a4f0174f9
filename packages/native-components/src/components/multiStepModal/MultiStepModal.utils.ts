import { type BreakpointName, isWeb, SCREEN_HEIGHT, SCREEN_WIDTH } from "../../utilities/platform";

export const MAX_MODAL_HEIGHT = 600;
const WIDEST_WEB_MODAL = 470;

export const MODAL_WIDTH = isWeb ? Math.min(SCREEN_WIDTH, WIDEST_WEB_MODAL) : SCREEN_WIDTH;

/** The height of the box, from which its steps make their own. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
