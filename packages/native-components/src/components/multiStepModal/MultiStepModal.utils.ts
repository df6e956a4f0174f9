import { type BreakpointName, isWeb, SCREEN_HEIGHT } from "../../utilities/platform";

/** On phones, the height has no limit. A smaller box would leave no room for content above the keyboard. */
export const MAX_MODAL_HEIGHT = isWeb ? 600 : Infinity;
export const MAX_MODAL_WIDTH = isWeb ? 470 : Infinity;

/** Returns the height of the box. Steps can use it to calculate their own layout. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
