import type { Breakpoint } from "@quorvale/hooks";
import { isWeb, SCREEN_HEIGHT, SCREEN_WIDTH } from "../../utilities/platform";

export type BreakpointName = "MOBILE" | "DESKTOP";

export const BREAKPOINTS: readonly Breakpoint<BreakpointName>[] = [
  { name: "MOBILE", low: 0, high: 599 },
  { name: "DESKTOP", low: 600, high: 9999 },
];

export const MAX_MODAL_HEIGHT = 600;
const WIDEST_WEB_MODAL = 470;

export const MODAL_WIDTH = isWeb ? Math.min(SCREEN_WIDTH, WIDEST_WEB_MODAL) : SCREEN_WIDTH;

/** The height of the box, from which its steps make their own. */
export const getModalHeight = ({ breakpoint }: { breakpoint?: BreakpointName }): number =>
  breakpoint === "DESKTOP" ? Math.min(SCREEN_HEIGHT, MAX_MODAL_HEIGHT) : SCREEN_HEIGHT;
