import { type BreakpointName, isWeb, SCREEN_HEIGHT } from "../../utilities/platform";

/** On phones, the box is as high as the window. The keyboard would leave no room for content in a lower box. */
export const MAX_MODAL_HEIGHT = isWeb ? 600 : Infinity;
export const MAX_MODAL_WIDTH = isWeb ? 470 : Infinity;

/** Returns the height of the box, from which steps can calculate their own layout. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
